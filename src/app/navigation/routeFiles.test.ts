import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const root = join(__dirname, '../..');
const screens = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((file) => /[/](routes|rootRoutes)\.ts$/.test(file))
  .flatMap((file) => {
    const paths = readFileSync(join(root, file), 'utf8').matchAll(/import\('(.+)'\)/g);
    return [...paths].map(([, path = '']) => join(root, dirname(file), `${path}.tsx`));
  });

// A route shows the first thing that its file exports: a second one could be shown in its place.
test('the file of each route exports its screen alone', () => {
  expect(screens.length).toBeGreaterThan(40);
  const exportsOf = (file: string) =>
    readFileSync(file, 'utf8').match(/^export (?!type|interface)/gm);
  expect(screens.filter((file) => exportsOf(file)?.length !== 1)).toEqual([]);
});
