/*
 * Checks the pages of learning paths and study programs as a link opens them: numbering, paging,
 * chips that follow the scrolling, and replies that are late or refused. Refusals are set on the
 * server before the call they should meet, and mostly for one call only, so that asking again gets
 * the true reply.
 */
import { expect, test } from './fixtures';

test('a link opens a learning path, whose courses are numbered on over its pages', async ({
  page,
}) => {
  await page.goto('/how-to-learn/python-programming');
  await expect(page.getByRole('heading', { name: 'مسیر یادگیری پایتون' }).last()).toBeVisible();
  await page.getByText('بیشتر', { exact: true }).tap();
  await expect(page.getByText(/روزی نیم ساعت/)).toBeVisible();

  // The page number may be written with a Latin or a Persian digit. The anchors keep out longer
  // numbers that contain a 3.
  const third = page.getByText(/^[3۳]$/).last();
  await third.scrollIntoViewIfNeeded();
  await third.tap();
  // Numbers run on over pages of 20, so the third begins at 2 × 20 + 1 = 41.
  await expect(page.getByText('41', { exact: true })).toBeInViewport();
  await expect(page.getByText('47', { exact: true })).toBeAttached();
  await expect(page.getByText('فعال‌سازی اشتراک')).toBeAttached();

  await page.getByRole('link', { name: 'مسیر یادگیری جاوا اسکریپت' }).tap();
  await expect(
    page.getByRole('heading', { name: 'مسیر یادگیری جاوا اسکریپت' }).last(),
  ).toBeVisible();
});

for (const [outcome, answer] of [
  ['are late', {}],
  ['are refused', { body: { status: false, message: 'کمی بعد دوباره بیایید.' } }],
] as const) {
  test(`what stands below a path’s courses comes after them when they ${outcome}`, async ({
    page,
    server,
  }) => {
    // An empty answer leaves the true reply and only delays it; the other replaces its body as
    // well.
    await server.reply({ path: 'v2/landings/*', delay: 1500, ...answer });
    // The wait must begin before the page is opened, or the response could pass unseen.
    const courses = page.waitForResponse('**/products?*').then(() => 'courses');
    await page.goto('/how-to-learn/python-programming');
    const related = page.getByRole('link', { name: 'مسیر یادگیری جاوا اسکریپت' });
    const isShown = related.waitFor().then(() => 'related paths');
    // Whichever comes first wins the race. Had the related paths been drawn before the courses
    // were answered, they would have jumped down later.
    expect(await Promise.race([courses, isShown])).toBe('courses');
    // They must still appear in the end, even when the courses were refused.
    await isShown;
  });
}

test('a page of courses that was refused is asked for anew when it is chosen again', async ({
  page,
  server,
}) => {
  await page.goto('/how-to-learn/python-programming');
  const choose = (number: string) => page.getByRole('button', { name: number, exact: true }).tap();
  await expect(page.getByText('فعال‌سازی اشتراک')).toBeAttached();
  const refusal = { status: false, message: 'کمی بعد دوباره بیایید.' };
  // Set only after the first page of courses has been drawn, so that the one refusal falls on page
  // 2.
  await server.reply({
    path: 'v2/landings/python-programming/products',
    body: refusal,
    times: 1,
  });
  await choose('2');
  await expect(page.getByText(refusal.message)).toBeVisible();
  // Page 2 is already the chosen one here, and choosing it again must still send a new call.
  await choose('2');
  await expect(page.getByText('21', { exact: true })).toBeInViewport();
});

test('a link opens a study program, whose chips follow the reading', async ({ page }) => {
  await page.goto('/program/computer-engineering');
  const chip = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(chip('برنامه‌نویسی')).toBeVisible();

  await chip('زبان‌های خارجی').tap();
  await expect(page.getByRole('button', { name: 'زبان انگلیسی' })).toBeInViewport();
  await page.getByRole('button', { name: 'زبان انگلیسی' }).tap();
  await page.getByRole('link', { name: /انگلیسی از پایه/ }).tap();
  await expect(page).toHaveURL(/courses/);
});

test('a chosen chip stays chosen where the program ends before its category is at the top', async ({
  page,
}) => {
  await page.goto('/program/computer-engineering');
  const chip = page.getByRole('button', { name: 'کسب‌وکار', exact: true });
  await chip.tap();
  await expect(page.getByRole('button', { name: 'بورس و بازار مالی' })).toBeInViewport();
  // The browser's own scrolling comes to its end.
  await page.waitForTimeout(1200);
  // The last category can't scroll up to the top, so a chip that followed the position alone would
  // give way to an earlier one.
  await expect(chip).toHaveAttribute('aria-pressed', 'true');
});

for (const [call, link, title] of [
  ['v1/landings/python-programming', '/how-to-learn/python-programming', 'مسیر یادگیری پایتون'],
  ['v1/programs/computer-engineering', '/program/computer-engineering', 'آموزش‌های رشته شما'],
] as const) {
  test(`${link} says why it is refused, and comes when asked again`, async ({ page, server }) => {
    const refusal = { status: false, message: 'این صفحه پیدا نشد.' };
    // Only the first call is refused; the one made by the retry button brings the page.
    await server.reply({ path: call, body: refusal, times: 1 });
    await page.goto(link);
    await expect(page.getByText(refusal.message)).toBeVisible();
    await page.getByText('تلاش دوباره').tap();
    await expect(page.getByText(title, { exact: true }).first()).toBeVisible();
  });
}
