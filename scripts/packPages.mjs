import { copyFileSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { at } from './ground.mjs';

/** Others are packed already. */
const LOOSE = ['.js', '.css', '.json', '.svg'];
const packings = { br: promisify(brotliCompress), gz: promisify(gzip) };

/** Copies the built website into a folder, each file also packed as small as it gets. */
export async function packPages(folder) {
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
