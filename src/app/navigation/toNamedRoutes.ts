import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';
import { deferScreen } from './deferScreen';
import { requireParams } from './requireParams';

/** Where nothing is needed, as for a search, all that is given makes the subject. */
const nameSubject = (needs: readonly string[], params: object = {}) => {
  const values = new Map(Object.entries(params));
  return needs.length
    ? needs.map((name) => values.get(name)?.id ?? values.get(name)).join()
    : JSON.stringify(params);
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
