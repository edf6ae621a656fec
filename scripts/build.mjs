/**
 * `npm run build` writes the website into `dist`, packed as small as it gets, with the server that sends it. The folder
 * needs nothing but Node: `node dist/server.js` is what `npm run site` does.
 */
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { browserScript } from './browserScript.js';
import { at, buildPages, fail, installPackages } from './ground.mjs';

/** Others are packed already. */
const LOOSE = ['.js', '.css', '.json', '.svg'];
const packings = { br: promisify(brotliCompress), gz: promisify(gzip) };

async function writePages(folder) {
  const pages = at('.build/web');
  const files = readdirSync(pages, { recursive: true }).filter(name => statSync(join(pages, name)).isFile());
  await Promise.all(
    files.map(async name => {
      const target = join(folder, name);
      mkdirSync(dirname(target), { recursive: true });
      copyFileSync(join(pages, name), target);
      if (!LOOSE.includes(extname(name))) return;
      const plain = readFileSync(target);
      for (const [ending, pack] of Object.entries(packings)) {
        const packed = await pack(plain); // both pack as tightly as they can by themselves, or nearly so
        if (packed.length < plain.length) writeFileSync(`${target}.${ending}`, packed);
      }
    }),
  );
}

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
  await Promise.all([writePages(join(fresh, 'web')), writeServer(fresh)]);
  // The last website moves away and the new one in, so that a server at work never finds half a one.
  const last = `${fresh}-last`;
  if (existsSync(at('dist'))) renameSync(at('dist'), last);
  renameSync(fresh, at('dist'));
  rmSync(last, { recursive: true, force: true });
  console.log('The website is in dist. "npm run site -- --api https://api.example.com" serves it.');
} catch (error) {
  fail(error);
}
