import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import type { Answer, Asked } from './records';

const types: Record<string, string> = {
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
};
const compressible = new Set(['.js', '.css', '.json', '.svg']);

/** As browsers like them best. */
const packings = {
  br: (plain: Buffer) => brotliCompressSync(plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (plain: Buffer) => gzipSync(plain, { level: 9 }),
};
type Packing = keyof typeof packings;

/** Something to send, packed once in each way that browsers ask for. */
export type Packed = { plain: Buffer } & Partial<Record<Packing, Buffer>>;

/** In the best packing that the asking browser opens. */
export function pack(content: Packed, { headers }: Asked): { body: Buffer; headers: Record<string, string> } {
  const accepted = String(headers['accept-encoding'] ?? '');
  const packing = (Object.keys(packings) as Packing[]).find(one => accepted.includes(one));
  if (!packing) return { body: content.plain, headers: {} };
  content[packing] ??= packings[packing](content.plain);
  return { body: content[packing], headers: { 'content-encoding': packing } };
}

interface File extends Packed {
  etag: string;
  changed: number;
}

/** By their path. Tests open one exchange after another: each file is read and packed once for all. */
const files = new Map<string, File>();

function read(path: string): File {
  const changed = statSync(path).mtimeMs;
  const known = files.get(path);
  if (known?.changed === changed) return known;
  const plain = readFileSync(path);
  // `npm run build` has packed what is sent often.
  const packed = (ending: string) => (existsSync(path + ending) ? readFileSync(path + ending) : undefined);
  const file = {
    br: packed('.br'),
    gzip: packed('.gz'),
    etag: `"${createHash('sha1').update(plain).digest('base64url')}"`,
    plain,
    changed,
  };
  files.set(path, file);
  return file;
}

/** The file of the built website that an address names. No template of a page is one. */
export function fileAt(folder: string, path: string): string | undefined {
  const file = join(folder, path);
  const isWithin = file.startsWith(folder + sep) && !['', '.html'].includes(extname(file));
  return isWithin && existsSync(file) && statSync(file).isFile() ? file : undefined;
}

export function sendFile(path: string, asked: Asked): Answer {
  const file = read(path);
  const extension = extname(path);
  // The bundler puts a hash of the content into these names: what is cached is never out of date.
  const lasting = path.includes('/_expo/') || path.includes('/assets/');
  const isPicture = /\.(png|svg|ico)$/.test(path); // the page's own: browsers ask for its icon on every page
  const headers = {
    'cache-control': lasting ? 'public, max-age=31536000, immutable' : isPicture ? 'public, max-age=86400' : 'no-cache',
    vary: 'accept-encoding',
    etag: file.etag,
    'content-type': types[extension] ?? 'application/octet-stream',
  };
  // A proxy that packs by itself puts "W/" before it.
  if (asked.headers['if-none-match']?.includes(file.etag)) return { status: 304, headers };
  if (!compressible.has(extension)) return pieceOf(file.plain, { status: 200, headers }, asked);
  const packed = pack(file, asked);
  return { status: 200, headers: { ...headers, ...packed.headers }, body: packed.body };
}

/** Safari plays no sound that doesn't come in pieces when it asks for one. */
function pieceOf(whole: Buffer, { status, headers }: Answer, asked: Asked): Answer {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(asked.headers.range ?? '') ?? [];
  const first = Number(from);
  const last = Math.min(to ? Number(to) : Number.POSITIVE_INFINITY, whole.length - 1);
  const accepting = { ...headers, 'accept-ranges': 'bytes' };
  if (from === undefined || first > last) return { status, headers: accepting, body: whole };
  const range = { 'content-range': `bytes ${first}-${last}/${whole.length}` };
  return { status: 206, headers: { ...accepting, ...range }, body: whole.subarray(first, last + 1) };
}
