import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';
import { deferScreen } from './deferScreen';
import { requireParams } from './requireParams';

/** Where nothing is needed, as for a search, all that is given makes the subject. */
const nameSubject = (needs: readonly string[], params: object = {}) => {
  if (needs.length === 0) return JSON.stringify(params);
  const values = new Map(Object.entries(params));
  return (
    needs
      .map((name) => values.get(name))
      // A whole record goes by its number; that of a course stands in its product.
      .map((value) => value?.id ?? value?.product?.id ?? value)
      .join()
  );
};

/** The routes of a table as navigators take them. */
export const toNamedRoutes = (table: Routes) =>
  Object.entries(table).map(([name, { load, isPersonal, needs = [], header }]) => {
    const Screen = deferScreen(load);
    return {
      name,
      component: requireParams(
        needs,
        isPersonal ? forSignedIn(Screen) : Screen,
        header !== undefined,
      ),
      /** Names what a page is about: the app opens another one for another subject. */
      getId: ({ params }: { params?: object }) => nameSubject(needs, params),
      header,
    };
  });
