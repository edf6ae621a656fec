/** `npm run site` serves the website that `npm run build` has written. What can be told to it: `site/options.ts`. */
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { at, fail, PlainError } from './ground.mjs';

const server = at('dist/server.js');
if (!existsSync(server)) fail(new PlainError('There is no website yet: "npm run build" writes it.'));

// Told to end, npm ends the shell between us, and nobody tells the server.
const shell = process.ppid;
const watch = setInterval(() => {
  if (process.ppid === shell) return;
  clearInterval(watch);
  process.kill(process.pid, 'SIGTERM');
}, 200).unref();
createRequire(import.meta.url)(server);
