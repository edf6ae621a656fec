import { join } from 'node:path';
import { readOptions, usage, WrongOption } from './options';
import { openServer } from './server';

/** What is still under way after this time is cut off, in ms. */
const LAST_ANSWERS = 20_000;

async function start() {
  const options = readOptions(process.argv.slice(2), process.env, join(__dirname, 'web'));
  const server = await openServer(options);
  console.log(`The website is open at http://localhost:${server.port}, before ${options.api}.`);

  let end = () => {
    end = () => {}; // who started us may tell us too, when everybody is told at once
    setTimeout(() => process.exit(1), LAST_ANSWERS).unref();
    server.close().then(() => process.exit(0));
  };
  for (const signal of ['SIGTERM', 'SIGINT'] as const) process.on(signal, () => end());
}

start().catch(error => {
  if (error instanceof WrongOption) console.error(`${error.message}\n${usage}`);
  else console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is taken.` : error);
  process.exit(1);
});
