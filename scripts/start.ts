/*
 * Builds the web app, then serves it on PORT or 8080; a failure of either step ends the process
 * with status 1.
 */
import { startServer } from '../demo-server/startServer';
import { build } from './build';

const { PORT } = process.env;
const port = Number(PORT || 8080);

function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}

// Put as a negation because NaN fails both comparisons: PORT=abc is refused here.
if (!(port >= 0 && port < 65_536)) fail(`PORT is no port: ${PORT}`);

build('web')
  .then(() => startServer({ port }))
  .then(
    ({ url }) => console.log(`\nSorvenda is running: ${url}\n`),
    ({ code, message }: NodeJS.ErrnoException) =>
      fail(
        code === 'EADDRINUSE'
          ? `Port ${port} is in use; another one: PORT=8081 npm start`
          : message,
      ),
  );
