/*
 * Drives the bottom sheets in a browser: opening, stepping from one sheet to the next, leaving,
 * and standing up to hasty input or slow frames. The shared hook loads the gallery's AppSheets
 * section first, and tests about other places navigate again, so they start from a fresh page. A
 * test presses an opener by its text and then watches a text inside the sheet, which stands for
 * the sheet as a whole. Where timing matters, the steps run inside the page itself, counted in
 * animation frames, since trips between test and browser would blur them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { pressTwice } from './pressTwice';
import { signIn } from './signIn';

/**
 * Takes the last match in document order, so a name that stands both on the page and in something
 * rendered after it gives the later one. Two matches without last() would fail Playwright's strict
 * mode.
 */
const press = (page: Page, name: string) => page.getByText(name, { exact: true }).last().click();
/**
 * Has no last(), so an expectation on it fails if two elements match. toBeHidden also passes when
 * nothing matches, which is why tests see a text visible before they expect it gone.
 */
const text = (page: Page, name: string) => page.getByText(name, { exact: true });

test.beforeEach(({ page, galleryUrl }) => page.goto(`${galleryUrl}/?section=AppSheets`));

test('a choice opens its follow-up sheet, which the back button leaves', async ({ page }) => {
  await press(page, 'options');
  await press(page, 'حذف یادداشت');
  await expect(text(page, 'گزینه‌ها')).toBeHidden();
  await expect(text(page, 'آیا از حذف این یادداشت مطمئن هستید؟')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(text(page, 'آیا از حذف این یادداشت مطمئن هستید؟')).toBeHidden();
});

test('the question before a removal is asked afresh each time', async ({ page }) => {
  await press(page, 'editable');
  await press(page, 'حذف سؤال');
  await expect(text(page, 'آیا از حذف این سؤال مطمئن هستید؟')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(text(page, 'آیا از حذف این سؤال مطمئن هستید؟')).toBeHidden();

  // Opened a second time, the sheet must start at its own title. That title is awaited first,
  // because the check for the hidden question would pass before the sheet has come at all.
  await press(page, 'editable');
  await expect(text(page, 'ویرایش سؤال')).toBeVisible();
  await expect(text(page, 'آیا از حذف این سؤال مطمئن هستید؟')).toBeHidden();
});

// The snack's button is pressed while the sheet or modal is still open, so the click fails if
// either one covers it.
for (const place of ['layout', 'modal']) {
  test(`a removal can be taken back over an open ${place}`, async ({ page }) => {
    await press(page, place);
    await press(page, 'undo');
    await press(page, 'بازگرداندن');
    await expect(text(page, 'آموزش از پوشه حذف شد.')).toBeHidden();
    await expect(text(page, 'بازگردانده شد.')).toBeVisible();
  });
}

// room is the gap in pixels between the last button's lower edge and the bottom of the viewport.
// In a viewport 800 high, a button 48 high in the plain sheet must end up at y 727, as 727 + 48 +
// 25 = 800.
for (const [section, sheet, last, room] of [
  ['AppSheets', 'layout', 'warning', 121],
  ['BottomSheet', 'plain', 'برگه دوم', 25],
] as const) {
  test(`in the ${sheet} sheet the last button keeps its distance from the edge`, async ({
    page,
    galleryUrl,
  }) => {
    await page.goto(`${galleryUrl}/?section=${section}`);
    await press(page, sheet);
    const button = page.getByRole('button', { name: last }).last();
    // Retried while the sheet slides in. A button with no box yet counts as 0 + 0, so the sum is
    // just room, the comparison fails and the next try follows.
    await expect(async () => {
      const { y = 0, height = 0 } = (await button.boundingBox()) ?? {};
      expect(page.viewportSize()?.height).toBe(y + height + room);
    }).toPass();
  });
}

test('a field in a sheet keeps what is typed fast', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=BottomSheet`);
  await press(page, 'input');
  const field = page.getByLabel('نام', { exact: true });
  await field.tap();
  await page.keyboard.type('سارا احمدی');
  await expect(field).toHaveValue('سارا احمدی');
});

test('a sheet that is left while it opens goes again', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=BottomSheet`);
  // Escape comes after one, two, three and then four frames, to meet the opening at different
  // stages. The page is not reloaded between rounds, so a sheet that stays would also spoil the
  // next one.
  for (const frames of [1, 2, 3, 4]) {
    const button = page.getByText('plain', { exact: true });
    await button.evaluate(async (button: HTMLElement, frames) => {
      button.click();
      for (let count = 0; count < frames; count++) await new Promise(requestAnimationFrame);
      document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    }, frames);
    // It may not have come yet.
    await page.waitForTimeout(500);
    await expect(text(page, 'حذف از علاقه‌مندی‌ها')).toBeHidden();
  }
});

test('a sheet that was left by a press beside it opens again', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=BottomSheet`);
  for (const _ of ['first', 'second']) {
    await press(page, 'plain');
    // A ratio of 1 means the text is wholly in view, so the tap does not come while the sheet is
    // still rising.
    await expect(text(page, 'حذف از علاقه‌مندی‌ها')).toBeInViewport({ ratio: 1 });
    await page.touchscreen.tap(195, 40);
    await expect(text(page, 'حذف از علاقه‌مندی‌ها')).toBeHidden();
  }
});

test('the second press of a hasty double press ends with its sheet', async ({ page }) => {
  // signIn merely registers an init script, so it must come before the goto whose page is to find
  // the token.
  await signIn(page);
  await page.goto('/');
  const profile = page.getByRole('tab', { name: 'پروفایل' });
  await profile.click();
  await page.getByRole('button', { name: 'خروج از حساب کاربری' }).click();
  await pressTwice(page.getByRole('button', { name: 'انصراف' }));
  await expect(text(page, 'انصراف')).toBeHidden();
  // Had the second press gone through to the page beneath, it could have led away from this tab.
  await expect(profile).toHaveAttribute('aria-selected', 'true');
});

test('the second press of a hasty double press leaves the sheet that the first one opened', async ({
  page,
}) => {
  await page.goto('/explore');
  const opener = page.getByRole('button', { name: 'محبوب‌ترین' });
  // A trial click waits until the button can be pressed but does not press it. The raw click() in
  // the page below has no such waiting.
  await opener.click({ trial: true });
  // A busy machine draws the sheet too late for a hasty finger: here that has ten times as long.
  await page.addStyleTag({ content: '* { animation-play-state: paused !important }' });
  await opener.evaluate(async (button: HTMLElement) => {
    // The native function is kept before window's is replaced; otherwise wait would call itself
    // for ever. A timer of 300 ms now runs after 3000.
    const { setTimeout } = window;
    const wait = (run: () => void, time = 0) => setTimeout(run, 10 * time);
    Object.assign(window, { setTimeout: wait });

    const { left, top } = button.getBoundingClientRect();
    const [clientX, clientY] = [left + 9, top + 9];
    // Computed opacity is a string: '0.4' counts as dimming, '0' and '1' do not. The loop below
    // thus ends once something half transparent lies at the opener's place.
    const isDimming = (element: Element) => getComputedStyle(element).opacity.startsWith('0.');
    button.click();
    while (!document.elementsFromPoint(clientX, clientY).some(isDimming)) {
      await new Promise(requestAnimationFrame);
    }
    // The target is looked up anew for both events, so they go to whatever lies on top at that
    // moment, as a finger's would.
    for (const type of ['pointerdown', 'pointerup']) {
      const press = { clientX, clientY, pointerId: 1, pointerType: 'mouse', bubbles: true };
      const target = document.elementFromPoint(clientX, clientY);
      target?.dispatchEvent(new PointerEvent(type, press));
    }
  });
  await page.getByRole('radio', { name: 'جدیدترین' }).click();
  await expect(page.getByRole('button', { name: 'جدیدترین' })).toBeVisible();
});

test('a page is free again soon after its sheet, however busy the app is', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  const profile = page.getByRole('tab', { name: 'پروفایل' });
  await profile.click();
  await page.getByRole('button', { name: 'خروج از حساب کاربری' }).click();
  const cancel = page.getByRole('button', { name: 'انصراف' });
  await cancel.click({ trial: true });
  // Timers set from here on never fire, so freeing the page must not depend on one. It is done
  // after the trial click, when the sheet is already open and usable.
  await page.evaluate(() => Object.assign(window, { setTimeout: () => 0 }));
  await cancel.click();
  // The trial fails if anything still covers the tab.
  await profile.click({ trial: true });
});

test('a sheet takes no press any more once it begins to go', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=BottomSheet`);
  await press(page, 'plain');
  await expect(text(page, 'حذف از علاقه‌مندی‌ها')).toBeInViewport({ ratio: 1 });
  const isReached = await page.getByRole('button', { name: 'plain' }).evaluate(async (button) => {
    const { left, top } = button.getBoundingClientRect();
    // Asks whether a press 9 pixels inside the opener's corner would reach the opener or something
    // above it.
    const isOnTop = () => button.contains(document.elementFromPoint(left + 9, top + 9));
    const wasReached = isOnTop();
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    return [wasReached, isOnTop()];
  });
  // Covered while the sheet is open, reachable three frames after Escape.
  expect(isReached).toEqual([false, true]);
});

test('a snack stands above an open sheet, and sinks when that goes', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=BottomSheet`);
  await press(page, 'plain');
  const title = text(page, 'حذف از علاقه‌مندی‌ها');
  const message = text(page, 'بالای همه چیز');
  // y grows downwards, so a smaller bottom is higher up. NaN for a missing box fails both
  // comparisons, which makes toPass try again.
  const bottomOf = async (element: typeof title) => {
    const box = await element.boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  await press(page, 'پیام');
  await expect(async () => {
    expect(await bottomOf(message)).toBeLessThan(await bottomOf(title));
  }).toPass();
  const before = await bottomOf(message);
  await page.keyboard.press('Escape');
  await expect(async () => expect(await bottomOf(message)).toBeGreaterThan(before)).toPass();
});

test('sheets and layers keep clear of the system’s bars', async ({ page }) => {
  const bars = { top: 28, bottom: 48 };
  const tools = await page.context().newCDPSession(page);
  // Set before the page loads, so the insets hold from its first layout. The CDP session needs a
  // Chromium browser.
  await tools.send('Emulation.setSafeAreaInsetsOverride', { insets: bars });
  await page.goto('/explore');
  for (const [opener, highest, lowest] of [
    ['فیلترها', 'فیلترها', 'مشاهده نتایج'],
    ['محبوب‌ترین', 'مرتب‌سازی', 'مرتبط‌ترین'],
  ] as const) {
    await page.getByRole('button', { name: opener }).click();
    const boxOf = async (name: string) => {
      const { y = 0, height = 0 } = (await text(page, name).last().boundingBox()) ?? {};
      return { top: y, bottom: y + height };
    };
    await expect(text(page, lowest).last()).toBeInViewport({ ratio: 1 });
    const screen = page.viewportSize()?.height ?? 0;
    // In a viewport 800 high the lowest text must end at 752 or above, as 48 belong to the lower
    // bar. It is polled because the sheet may still be moving.
    await expect
      .poll(async () => (await boxOf(lowest)).bottom)
      .toBeLessThanOrEqual(screen - bars.bottom);
    expect((await boxOf(highest)).top).toBeGreaterThanOrEqual(bars.top);
    await page.keyboard.press('Escape');
    await expect(text(page, lowest)).toBeHidden();
  }
});
