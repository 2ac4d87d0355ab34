import { FIRST_COVER, type Figure, type OpenPage, timeOfHome } from './openPage';

const AT_REST = 3000;

/** What Home asks the platform for at the start, and again after a visit to a course. */
export async function measureRequests(openPage: OpenPage, url: string): Promise<Figure[]> {
  const { page } = await openPage();
  let asked: string[] = [];
  page.on('request', (request) => {
    const [, call] = request.url().split('/api/');
    if (call) asked.push(call);
  });

  await page.goto(url);
  await timeOfHome(page);
  await page.waitForTimeout(AT_REST);
  const atStart = asked;
  asked = [];

  await page.locator(FIRST_COVER).first().click();
  await page.waitForTimeout(AT_REST);
  asked = [];
  await page.goBack();
  await page.waitForTimeout(AT_REST);
  await page.close();

  console.log('\nAsked for at the start:', atStart, '\nand after a visit to a course:', asked);
  return [
    // Two sections are within reach of the screen.
    { name: 'lists asked for at the start', value: listsIn(atStart), goal: 2 },
    { name: 'requests made twice', value: atStart.length - new Set(atStart).size, goal: 0 },
    { name: 'lists asked for again after a course', value: listsIn(asked), goal: 0 },
  ];
}

const listsIn = (calls: string[]) =>
  calls.filter((call) => call.startsWith('v1/home/cards')).length;
