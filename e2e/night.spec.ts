/*
 * Opens a row of pages in the dark theme and measures how well their texts stand out from the
 * ground beneath them. For each page the test resets the navigation, waits for a text that belongs
 * to it, then runs findFaintTexts in the browser. What is too faint is gathered by page name and
 * compared once at the end, so one run shows it all.
 */
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/** Texts on the screen that hardly stand out from what is painted under them. */
const findFaintTexts = () => {
  const read = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number);
  const luminance = (color: string) => {
    // Relative luminance as WCAG defines it, from 0 for black to 1 for white.
    const [red = 0, green = 0, blue = 0] = read(color).map((part) => {
      const share = part / 255;
      return share <= 0.04 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  };
  /** Nothing where a picture or a gradient lies under the text. */
  const backgroundAt = (x: number, y: number) => {
    // Goes from the topmost element down to the first that covers more than half. A colour without
    // a fourth number is opaque, so 1 stands in.
    for (const element of document.elementsFromPoint(x, y)) {
      const { backgroundColor, backgroundImage } = getComputedStyle(element);
      if (backgroundImage !== 'none' || element.closest('img, svg')) return;
      if ((read(backgroundColor)[3] ?? 1) > 0.5) return backgroundColor;
    }
  };

  return [...document.querySelectorAll('[data-testid="content"], [dir="auto"]')].flatMap((text) => {
    // Counts letters of the element itself, not those of elements within it.
    const words = [...text.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE);
    const { left, top, width, height } = text.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const isOnTop = document.elementsFromPoint(x, y).includes(text);
    const background = isOnTop && !text.closest('[aria-disabled="true"]') && backgroundAt(x, y);
    if (!background || !words.some(({ textContent }) => /\p{L}/u.test(textContent ?? '')))
      return [];
    // Black on white gives (1 + 0.05) / (0 + 0.05) = 21; below 2.4 a text is reported.
    const [dark = 0, light = 0] = [luminance(getComputedStyle(text).color), luminance(background)]
      .sort((one, other) => one - other)
      .map((one) => one + 0.05);
    return light / dark < 2.4 ? [`${text.textContent}: ${(light / dark).toFixed(1)}`] : [];
  });
};

test('support, campaigns and learning paths can be read by night', async ({ page }) => {
  test.slow();
  await signIn(page);
  // Runs before the page's own scripts, so the app finds the theme when it starts.
  await page.addInitScript(() => localStorage.setItem('sorv-default-storage/theme', 'dark'));
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');

  const faint: Record<string, string[]> = {};
  for (const [name, params, text] of [
    ['ContactUs', undefined, 'شبکه‌های اجتماعی'],
    ['CommonQuestions', undefined, 'خرید و اشتراک'],
    ['Support', undefined, 'درخواست جدید'],
    ['SupportRequest', undefined, 'پیوست فایل'],
    ['SupportRequestDetails', { requestId: 504 }, 'راهنمای پخش'],
    ['Festival', { festivalId: 'learning-festival' }, '21 نتیجه'],
    ['Festival', { festivalId: 'wonder' }, 'مشاهده'],
    ['Promotion', { slug: 'winter' }, 'مشاهده همه'],
    ['HowToLearn', { slug: 'python-programming' }, 'بیشتر'],
    ['Program', { slug: 'computer-engineering' }, 'جاوا اسکریپت'],
  ] as const) {
    await page.evaluate(
      (route) => appNavigation.reset({ index: 1, routes: [{ name: 'MainStack' }, route] }),
      { name, params },
    );
    await page.getByText(text, { exact: true }).last().scrollIntoViewIfNeeded({ timeout: 10_000 });
    // The function is sent to the browser as source, so it can't use anything declared outside it.
    const found = await page.evaluate(findFaintTexts);
    if (found.length > 0) faint[name] = found;
  }
  expect(faint).toEqual({});
});
