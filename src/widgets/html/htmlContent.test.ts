import { htmlContent } from './htmlContent';

test('an older web view understands the page, which else would never tell its height', () => {
  expect(htmlContent('', '', '')).not.toMatch(/\?\.[a-z]|\?\?/i);
});
