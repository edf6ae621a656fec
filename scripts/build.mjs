/**
 * `npm run build` writes the website into `dist`, packed as small as it gets, with the server that sends it. The folder
 * needs nothing but Node: `node dist/server.js` is what `npm run site` does.
 */
import { existsSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { browserScript } from './browserScript.js';
import { at, buildPages, fail, installPackages } from './ground.mjs';
import { packPages } from './packPages.mjs';

/** The server knows the languages by their codes. It loads none of what the app reads. */
const withoutWords = {
  name: 'without words',
  setup: ({ onResolve }) =>
    onResolve({ filter: /^\.\/[\w-]+$/ }, ({ path, importer }) =>
      /words[\\/]index\.ts$/.test(importer) ? { path, external: true } : undefined,
    ),
};

async function writeServer(folder) {
  const { build } = await import('esbuild');
  await build({ ...browserScript, entryPoints: [at('site/openRouter.ts')], outfile: join(folder, 'router.js') });
  await build({
    entryPoints: [at('site/main.ts')],
    outfile: join(folder, 'server.js'),
    external: ['esbuild'],
    plugins: [withoutWords],
    bundle: true,
    platform: 'node',
    target: 'node20',
    sourcemap: 'inline',
    logLevel: 'warning',
  });
}

try {
  await installPackages();
  await buildPages();
  console.log('Packing …');
  const fresh = at(`.build/dist-${process.pid}`);
  await Promise.all([packPages(join(fresh, 'web')), writeServer(fresh)]);
  // The last website moves away and the new one in, so that a server at work never finds half a one.
  const last = `${fresh}-last`;
  if (existsSync(at('dist'))) renameSync(at('dist'), last);
  renameSync(fresh, at('dist'));
  rmSync(last, { recursive: true, force: true });
  console.log('The website is in dist. "npm run site -- --api https://api.example.com" serves it.');
} catch (error) {
  fail(error);
}
