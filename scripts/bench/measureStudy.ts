import { signIn } from '../../e2e/signIn';
import { watchRedraws } from '../../e2e/watchRedraws';
import type { Figure, OpenPage } from './openPage';

const MINUTE = 60_000;

/** What is drawn again while a lesson plays that wasn't watched before, so that its percent rises. */
export async function measureStudy(openPage: OpenPage, url: string): Promise<Figure[]> {
  const { page } = await openPage();
  // The compiler names functions by a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await signIn(page);
  await watchRedraws(page);

  await page.goto(`${url}/courses/1014`);
  await page.getByRole('button', { name: '3. دسته‌بندی' }).tap();
  await page.getByRole('button', { name: 'رگرسیون لجستیک' }).first().tap();
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 2);
  await page.evaluate(() => {
    globalThis.redrawn = [];
  });
  await page.waitForTimeout(MINUTE);

  const counts = await page.evaluate(() => {
    const player = document.querySelector('video')?.parentElement?.parentElement;
    const others = globalThis.redrawn.filter((element) => !player?.contains(element));
    // The ring of the lesson, and the bar of the whole course.
    const progress = others.filter((element) => element.role === 'progressbar');
    return { progress: progress.length, rest: others.length - progress.length };
  });
  await page.close();
  return [
    {
      name: 'rings and bars drawn again in a minute of a lesson',
      value: counts.progress,
      goal: 65,
    },
    { name: 'other parts drawn again beside the player', value: counts.rest, goal: 0 },
  ];
}
