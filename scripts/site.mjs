/** `npm run site` serves the website that `npm run build` has written. What can be told to it: `site/options.ts`. */
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { at, fail, PlainError } from './ground.mjs';

const server = at('dist/server.js');
if (existsSync(server)) createRequire(import.meta.url)(server);
else fail(new PlainError('There is no website yet: "npm run build" writes it.'));
