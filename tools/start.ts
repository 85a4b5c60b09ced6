import { createServer } from 'vite';
import { startServer } from '../server/index.ts';
import { ACCOUNTS } from '../server/web/accounts.ts';
import { buildWorld } from './world/index.ts';

/**
 * npm start       builds what is missing, starts the local server and the page, and prints the address
 *
 * Settings: PORT for the page (5173), DATA for the folder that keeps the players (.data). The client looks for the
 * server at the ports below.
 */
const PORTS = { web: 8700, reports: 8001, socket: 9001 };

const { problems } = await buildWorld({ announce: true });
for (const problem of problems) console.error(problem);

await startServer({ ...PORTS, testers: 'all', data: process.env.DATA ?? '.data' }).catch(error => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${error.port} is taken: is the game running already?`);
  process.exit(1);
});
const page = await createServer({
  server: {
    port: Number(process.env.PORT ?? 5173),
    host: '127.0.0.1',
    // Many a Linux lets nobody watch more than 8,192 files: what is built has as many.
    watch: { ignored: ['**/.build/**', '**/.data/**'] },
  },
});
await page.listen();
const url = page.resolvedUrls!.local[0];
console.log(`\n  The game: ${url}\n  In the stand-in of the native shell: ${url}?shell\n\n  Accounts:`);
for (const [name, what] of Object.entries(ACCOUNTS)) console.log(`    ${name.padEnd(18)}${what}`);
