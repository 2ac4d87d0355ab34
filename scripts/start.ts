import { startServer } from '../demo-server/startServer';
import { build } from './build';

const port = Number(process.env.PORT ?? 8080);

build('web');
startServer({ port }).then(
  ({ url }) => console.log(`\nSorvenda is running: ${url}\n`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is in use; another one: PORT=8081 npm start` : error);
    process.exit(1);
  },
);
