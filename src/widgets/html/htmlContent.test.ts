/*
 * Checks the page's script as text, without running it.
 */
import { transformSync } from 'esbuild';
import { htmlContent } from './htmlContent';

test('an older web view understands the page, which else would never tell its height', () => {
  const [, script = ''] = /<script[^>]*>([\s\S]+)<\/script>/.exec(htmlContent('', '', '')) ?? [];
  const translate = (target: string) => transformSync(script, { target }).code;
  // esbuild rewrites syntax that its target lacks, so equal results mean that nothing needed
  // rewriting.
  expect(translate('chrome58')).toBe(translate('esnext'));
  // It knows no list of selectors in one.
  expect(script).not.toMatch(/:(is|not)\([^)]*,/);
});
