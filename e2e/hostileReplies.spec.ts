import type { Page } from '@playwright/test';
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { AnyParams } from '#/core/navigation/routeParams';
import { prepareForBarriers } from './findBarriers';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

type NeededNames<Params> = Params extends object
  ? { [Name in keyof Params]-?: undefined extends Params[Name] ? never : Name }[keyof Params]
  : never;
type NestedNames = 'screen' | 'params' | 'state' | 'initial';

/** A value for each parameter that some route needs: without it a screen might ask for nothing. */
const PARAMS: Record<Exclude<NeededNames<AnyParams[keyof AnyParams]>, NestedNames>, unknown> = {
  appUpdate: {},
  certId: 1,
  course: { product: { id: 1001 }, user: {} },
  courseTitle: '',
  examId: 1,
  examTitle: '',
  festivalId: 'learning-festival',
  folderId: 1,
  folderTitle: '',
  id: 1,
  images: [{}],
  instructorId: '1',
  listType: 'recent',
  orderId: 1,
  parent: { id: 1 },
  planId: 10,
  productId: 1001,
  question: { id: 1 },
  questionIndex: 0,
  requestId: 1,
  resultData: {},
  slug: 'python',
  step: { id: 1 },
  title: '',
};

type State = NavigationState | PartialState<NavigationState>;
type Answer = 'true reply' | 'lists of nulls' | 'sparse lists' | { text: string };

declare global {
  var pendingCalls: number;
}

const answerAll = (page: Page, answer: Answer) =>
  page.addInitScript((answer) => {
    const withoutValues = (value: object) =>
      Object.fromEntries(Object.keys(value).map((name) => [name, null]));
    const spoil = (name: string, value: unknown) => {
      if (!Array.isArray(value)) return value;
      // As some servers write one whose first entry was removed.
      if (answer === 'sparse lists') {
        const isSparse = ['cart', 'educations'].includes(name) && value.length > 0;
        return isSparse ? Object.fromEntries(value.map((one, place) => [place + 1, one])) : value;
      }
      return [null, withoutValues(value[0] ?? {})];
    };

    const send = globalThis.fetch;
    const reply = async (...call: Parameters<typeof fetch>) => {
      if (typeof answer === 'object') return new Response(answer.text);
      const response = await send(...call);
      if (answer === 'true reply') return response;
      return new Response(JSON.stringify(JSON.parse(await response.text(), spoil)), response);
    };

    globalThis.pendingCalls = 0;
    globalThis.fetch = async (...call) => {
      if (!String(call[0]).includes('/api/')) return send(...call);
      globalThis.pendingCalls += 1;
      try {
        return await reply(...call);
      } finally {
        globalThis.pendingCalls -= 1;
      }
    };
  }, answer);

/** Opens every page that the navigators know, one after another, and tells what went wrong on which. */
const walkOverPages = (
  page: Page,
  options: { params?: object; areNamed: boolean; isForAll?: boolean },
) =>
  page.evaluate(async ({ params, areNamed, isForAll }) => {
    const troubles: string[] = [];

    /** Whether it becomes true, and stays so for a moment. */
    const settles = async (isTrue: () => boolean, patience: number) => {
      const end = Date.now() + patience;
      for (let times = 0; times < 3; times = isTrue() ? times + 1 : 0) {
        if (Date.now() > end) return false;
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
      return true;
    };
    const isDrawn = () =>
      pendingCalls === 0 && !!document.querySelector('#root :is(img, svg, input, [dir])');

    /** Spinners and skeletons move without end. So does the caret of a code, which is thin. */
    const isAtRest = () =>
      document.getAnimations().every(({ effect }) => {
        const target = effect instanceof KeyframeEffect ? effect.target : null;
        const isEndless = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        return !(isEndless && target?.checkVisibility() && target.clientWidth > 5);
      });

    /** What can be pressed or filled in, but a screen reader has nothing to say of. */
    const findNameless = () =>
      [
        ...document.querySelectorAll('[role="button"], [role="link"], input, [tabindex="0"]'),
      ].filter(
        (element) =>
          element.checkVisibility() &&
          !element.closest('[aria-hidden="true"]') &&
          !element.querySelector('[aria-label]') &&
          !/[\p{L}\p{N}]/u.test(
            `${element.ariaLabel ?? element.getAttribute('placeholder') ?? element.textContent}`,
          ),
      );

    /** The path leads through the navigators: the root's route, and perhaps one of its own. */
    const open = async (path: string[]) => {
      const [name, ...inner] = path;
      const innerParams = inner.reduceRight<unknown>(
        (params, screen) => ({ screen, params }),
        params,
      );
      globalThis.deviceLog = [];
      appNavigation.resetRoot({ routes: [{ name, params: innerParams }] } as never);
      if (!(await settles(isDrawn, 5_000))) troubles.push(`${path.join('/')} stays blank`);
      else if (!(await settles(isAtRest, 5_000))) troubles.push(`${path.join('/')} waits for ever`);
      if (areNamed) {
        for (const { outerHTML } of findNameless()) {
          troubles.push(`${path.join('/')} has no name for ${outerHTML}`);
        }
      }
      if (isForAll) {
        for (const barrier of await globalThis.findBarriers()) {
          troubles.push(`${path.join('/')}: ${barrier}`);
        }
      }
      for (const { service, data } of globalThis.deviceLog) {
        const { error, screen, Msg } = data as Record<string, string | undefined>;
        // Some pages report the calls that failed, too.
        const isDrawing = service === 'crashReport' && Msg === 'drawing failed';
        if (isDrawing) troubles.push(`${path.join('/')}: ${error} (${screen})`);
      }
    };

    /** The names in the navigator that a path leads to. */
    const namesIn = (path: string[]) => {
      let state: State | undefined = appNavigation.getRootState();
      for (const _ of path) state = state?.routes[state.index ?? 0]?.state;
      return state?.routeNames ?? [];
    };

    const openAll = async (path: string[]) => {
      for (const name of namesIn(path)) {
        if (name === 'Splash') continue;
        await open([...path, name]);
        await openAll([...path, name]);
      }
    };
    await openAll([]);
    return troubles;
  }, options);

async function openHome(page: Page, answer: Answer) {
  await signIn(page);
  await answerAll(page, answer);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
}

const CASES: [problem: string, answer: Answer, params?: object][] = [
  ['replies bring no data', { text: '{"status":true,"data":null}' }, PARAMS],
  ['replies refuse', { text: '{"status":false}' }, PARAMS],
  ['replies are pages of HTML', { text: '<!DOCTYPE html><title>Wi-Fi</title>' }, PARAMS],
  ['lists hold records of nulls', 'lists of nulls', PARAMS],
  ['the cart and the fields of study are objects', 'sparse lists', PARAMS],
  ['screens are opened without parameters', 'true reply'],
];

test.describe('every page is drawn, and none waits for ever', () => {
  // High enough for all sections of Home, which are drawn when they come near.
  test.use({ viewport: { width: 390, height: 8_000 } });
  test.setTimeout(90_000);

  for (const [problem, answer, params] of CASES) {
    test(`when ${problem}`, async ({ page }) => {
      await openHome(page, answer);
      // Of what has no name on the platform nothing can be said.
      const areNamed = answer !== 'lists of nulls';
      expect(await walkOverPages(page, { params, areNamed })).toEqual([]);
    });
  }
});

test('every page can be listened to, used by keys and read by weak eyes', async ({ page }) => {
  test.setTimeout(90_000);
  await openHome(page, 'true reply');
  await prepareForBarriers(page);
  // Empty layers wait there for sheets and toasts: under them no text's background would be known.
  await page.addStyleTag({
    content: '#root div:empty, div:has(> div:empty:only-child) { visibility: hidden }',
  });
  const options = { params: PARAMS, areNamed: true, isForAll: true };
  expect(await walkOverPages(page, options)).toEqual([]);
});
