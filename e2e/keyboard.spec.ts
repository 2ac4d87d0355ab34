/*
 * Goes through the app by keys, and checks where the focus lands after each step. Most tests open
 * something with Enter, leave it with Escape or a button, and expect the focus back on what opened
 * it, so the order of presses matters: each starts from where the last one left the focus. The
 * last test looks for barriers to screen readers in sheets, layers and the player instead.
 */
import type { Locator, Page } from '@playwright/test';
import { prepareForBarriers } from './findBarriers';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/** Presses Tab until it is reached, as whoever has no pointer. */
async function reach(page: Page, element: Locator) {
  // Each try presses Tab once more, so the focus moves on from where it is and never starts over.
  // evaluateAll gives false for an element that isn't there yet, where evaluate would wait for it.
  await expect(async () => {
    await page.keyboard.press('Tab');
    const isReached = (all: Element[]) => all.some((one) => one === document.activeElement);
    expect(await element.evaluateAll(isReached)).toBe(true);
  }).toPass({ intervals: [50] });
}

test('keys alone lead from Home to a lesson that plays, through a note on it, and back', async ({
  page,
}) => {
  test.setTimeout(60_000);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const pressOn = async (element: Locator) => {
    await reach(page, element);
    await page.keyboard.press('Enter');
  };
  await signIn(page);
  await page.goto('/');
  await expect(page.getByRole('link', { name: 'اکسل' }).first()).toBeVisible();
  const card = page.getByRole('link', { name: 'پایتون از صفر' });
  await pressOn(card);
  await pressOn(button('پخش').filter({ visible: true }));
  const isPaused = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.paused);
  await expect.poll(isPaused).toBe(false);

  await pressOn(page.getByRole('tab', { name: 'یادداشت‌های من' }));
  await pressOn(button('افزودن یادداشت'));
  // While the focus is inside a frame, the page's activeElement is the iframe itself, so this ends
  // once the editor can take text.
  await reach(page, page.locator('iframe'));
  await page.keyboard.type('حلقه‌ها');
  // Tab must lead out of the editor to the save button and not be typed into the note.
  await page.keyboard.press('Tab');
  await expect(button('ذخیره یادداشت')).toBeFocused();
  await expect(button('ذخیره یادداشت')).toBeEnabled();
  await page.keyboard.press('Enter');
  await expect(page.getByText('حلقه‌ها')).toBeVisible();
  // Writing and saving a note must not have stopped the film.
  await expect.poll(isPaused).toBe(false);

  await pressOn(button('افزودن یادداشت'));
  await reach(page, page.locator('iframe'));
  // Escape is pressed inside the frame, yet it must close the note around it and give the focus
  // back to the button.
  await page.keyboard.press('Escape');
  await expect(button('افزودن یادداشت')).toBeFocused();
  await pressOn(button('بازگشت').filter({ visible: true }));
  await expect(card).toBeFocused();
});

test('keys go from one control of the film to the next for as long as it plays, and into its lists', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  await signIn(page);
  await page.goto('/courses/1001');
  await button('پخش').press('Enter');
  await button('تمام صفحه').press('Enter');
  await expect(page.getByRole('dialog', { name: 'تمام صفحه' })).toBeFocused();
  // The controls would have gone by then, if nobody were in them.
  await page.waitForTimeout(4500);
  // After the wait the focus is still on the dialog; two Tabs reach the pause button only if the
  // controls are still there.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(button('توقف').first()).toBeFocused();

  const speed = button('سرعت پخش');
  await reach(page, speed);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'سرعت پخش' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio').first()).toBeFocused();
  await page.keyboard.press('Enter');
  // Choosing a speed closes the list and returns the focus to the button that opened it.
  await expect(speed).toBeFocused();
});

test('whoever goes through the tabs stays in their bar, wherever they were in a tab before', async ({
  page,
}) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).last();
  await page.goto('/');
  const segment = tab('همه');
  // This leaves the focus on a control within the first tab. On the way back it must not draw the
  // focus away from the bar.
  await segment.press('Enter');
  await tab('دسته‌بندی‌ها').press('Enter');
  await expect(segment).toBeHidden();
  await tab('خانه').press('Enter');
  await expect(segment).toBeVisible();
  await expect(tab('خانه')).toBeFocused();
});

test('a card opens its course with Enter, and in another tab when asked to', async ({
  page,
  context,
}) => {
  await page.goto('/');
  const card = page.getByRole('link', { name: 'داشبورد در اکسل' });
  // The wait for the new page begins together with the click; begun after it, it could miss the
  // event.
  const [otherTab] = await Promise.all([
    context.waitForEvent('page'),
    card.click({ modifiers: ['Control'] }),
  ]);
  await expect(otherTab).toHaveURL(/\/courses\/\d+$/);
  await expect(page).toHaveURL('/');

  // The button lies inside the card's link, so pressing it must change the cart without opening
  // the course.
  await card.getByRole('button', { name: 'افزودن به سبد خرید' }).click();
  await expect(card.getByRole('button', { name: 'سبد خرید' })).toBeVisible();
  await expect(page).toHaveURL('/');

  await card.press('Enter');
  await expect(page).toHaveURL(otherTab.url());
});

test('a link within a text is followed with Enter', async ({ page }) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'شرایط و قوانین' }).press('Enter');
  await expect(page.getByRole('dialog')).toContainText('شرایط و قوانین استفاده از خدمات');
});

test('keys reach only the uppermost of two layers, and go back the way they came', async ({
  page,
}) => {
  const dialog = (name: string) => page.getByRole('dialog', { name });
  await page.goto('/explore');
  await page.getByRole('button', { name: 'فیلترها' }).press('Enter');
  await expect(dialog('فیلترها')).toBeFocused();
  const onlyWithCertificate = page.getByRole('switch').first();
  await onlyWithCertificate.press('Space');
  await expect(onlyWithCertificate).toBeChecked();
  // The second press puts the switch back as it was.
  await onlyWithCertificate.press('Space');
  const topics = page.getByRole('button', { name: 'موضوعات مرتبط' });
  await topics.press('Enter');
  await expect(dialog('دسته‌بندی‌ها')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(dialog('دسته‌بندی‌ها').getByRole('button', { name: 'بازگشت' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  // The first Shift+Tab leaves the back button and the second goes on past the start of the upper
  // layer. Even then the focus must not slip into the filters below.
  await page.keyboard.press('Shift+Tab');
  await expect(dialog('فیلترها').locator(':focus')).toHaveCount(0);

  // Each Escape closes one layer only: first the topics, then the filters, each handing the focus
  // to its own opener.
  await page.keyboard.press('Escape');
  await expect(topics).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'فیلترها' })).toBeFocused();
});

test('a button keeps the focus while it works, and a removed one hands it to its neighbour', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  await signIn(page);
  await page.goto('/courses/1003');
  await button('افزودن به سبد خرید').last().press('Enter');
  // The button that was pressed gives way to one with another name, and the focus must not be lost
  // in the change.
  await expect(button('پرداخت و شروع')).toBeFocused();

  await page.evaluate(() => appNavigation.navigate('Favorite'));
  const courses = page.getByRole('link').filter({ visible: true });
  await expect(courses).toHaveCount(5);
  await button('حذف از علاقه‌مندی‌ها').first().press('Enter');
  await button('بله، حذف شود').press('Enter');
  await expect(courses).toHaveCount(4);
  // The first of five courses was removed, so the one that followed it is now first and takes the
  // focus.
  await expect(courses.first()).toBeFocused();
});

test('keys go down a long list as it stands, and each row comes into view', async ({ page }) => {
  await page.goto('/explore');
  const rows = page.getByRole('link').filter({ visible: true });
  await rows.first().focus();
  // The depth is counted from the top of the list and not of the window, so scrolling that moves
  // both leaves it unchanged. A focus on a button inside a row counts as that row.
  const placeOf = () =>
    page.evaluate(() => {
      const row = document.activeElement?.closest('[role="link"]');
      const { top = 0, bottom = 0 } = row?.getBoundingClientRect() ?? {};
      const list = document.querySelector('[style*="reading-flow"]')?.getBoundingClientRect();
      return { depth: top - (list?.top ?? 0), isInView: top >= 0 && bottom <= innerHeight };
    });
  let { depth } = await placeOf();
  // More than the list draws at once.
  for (let stop = 0; stop < 50; stop++) {
    await page.keyboard.press('Tab');
    const place = await placeOf();
    expect(place.isInView).toBe(true);
    // Equal depths are allowed: the next stop may be within the same row or beside it.
    expect(place.depth).toBeGreaterThanOrEqual(depth);
    depth = place.depth;
  }
});

test('nothing keeps who listens from sheets, layers and the film that plays', async ({ page }) => {
  test.setTimeout(60_000);
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const dialog = (name: string) => page.getByRole('dialog', { name, exact: true });
  const expectNoBarriers = async () =>
    expect(await page.evaluate(() => globalThis.findBarriers())).toEqual([]);
  await signIn(page);

  await page.goto('/explore');
  // This comes after the last page load; from here on screens change through appNavigation, within
  // the same document.
  await prepareForBarriers(page);
  for (const [opener, name] of [
    ['محبوب‌ترین', 'مرتب‌سازی'],
    ['فیلترها', 'فیلترها'],
  ] as const) {
    await button(opener).click();
    // A sheet still sliding in would be judged halfway, so it must first be in view as a whole.
    await expect(dialog(name)).toBeInViewport({ ratio: 1 });
    await expectNoBarriers();
    await page.keyboard.press('Escape');
  }

  await page.evaluate(() => appNavigation.navigate('ProductAccess', { productId: 1001 }));
  await button('پخش').press('Enter');
  // The controls stay for as long as keys are in them.
  await page.getByRole('slider').focus();
  await expectNoBarriers();
  await button('تمام صفحه').press('Enter');
  await expect(dialog('تمام صفحه')).toBeVisible();
  await expectNoBarriers();
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'یادداشت‌های من' }).click();
  await button('افزودن یادداشت').click();
  await expect(dialog('یادداشت جدید')).toBeInViewport({ ratio: 1 });
  await expectNoBarriers();
});
