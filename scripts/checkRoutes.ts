import { readdirSync, readFileSync } from 'node:fs';

/** Of two routes with one name the later would win without a word. */
const names = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\b(routes|rootRoutes)\.ts$/.test(file))
  .flatMap((file) => readFileSync(`src/${file}`, 'utf8').match(/^ {2}\w+(?=: \{)/gm) ?? [])
  .map((name) => name.trim());
const doubles = names.filter((name, place) => names.indexOf(name) !== place);

if (doubles.length) {
  console.error(`More than one route is called ${doubles.join(', ')}`);
  process.exit(1);
}
