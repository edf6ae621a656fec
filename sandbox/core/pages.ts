import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { extname, join, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { paymentPage } from '@/features/buy/card/paymentPage';
import type { SimplexPaymentData } from '@/features/buy/card/records';
import type { BuildSettings } from '@/platform/settingsRecord';
import { pageHeaders, scriptHashes } from './pageHeaders';
import { asText } from './template';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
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
const compressible = new Set(['.html', '.js', '.css', '.json', '.svg']);

/** Addresses that belong to the exchange's servers and never open a page. */
export const isApiPath = (path: string) => /^\/(api|frontend-api|sandbox)\//.test(path);

/** Writes the build settings into a page, where `src/platform/settings.web.ts` reads them. */
export const withSettings = (html: string, settings: object) =>
  html.replace(
    '</title>',
    () => `</title><meta name="vantorix-settings" content="${asText(JSON.stringify(settings))}">`,
  );

/** What can be read before the app's code is there. */
export interface FirstView {
  /** Tells search engines when there is nothing at this address. */
  status?: number;
  title?: string;
  head?: string;
  body: string;
}

interface WrittenIntoPages {
  settings(request: FastifyRequest): Partial<BuildSettings>;
  /** Makes it of the template of this name. */
  firstView(request: FastifyRequest, templateOf: (name: string) => string): Promise<FirstView | undefined>;
}

const withFirstView = (html: string, { title, head = '', body }: FirstView) =>
  html
    .replace(/<title>.*?<\/title>/, whole => (title ? `<title>${asText(title)}</title>${head}` : whole))
    .replace('<div id="root">', root => body + root);

/** As browsers like them best. */
const packings = {
  br: (plain: Buffer) => brotliCompressSync(plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (plain: Buffer) => gzipSync(plain),
};
type Packing = keyof typeof packings;

interface Page extends Partial<Record<Packing, Buffer>> {
  type: string;
  etag: string;
  plain: Buffer;
  changed: number;
}

/** By their path. Tests open one exchange after another: each file is read and packed once for all. */
const pages = new Map<string, Page>();

function read(file: string): Page {
  const changed = statSync(file).mtimeMs;
  const known = pages.get(file);
  if (known?.changed === changed) return known;
  const plain = readFileSync(file);
  const page: Page = {
    type: types[extname(file)] ?? 'application/octet-stream',
    etag: `"${createHash('sha1').update(plain).digest('base64url')}"`,
    plain,
    changed,
  };
  pages.set(file, page);
  return page;
}

/**
 * Serves the built faces. Every address that is no file opens the one page, so that any page of the app can be opened
 * and reloaded by its address. `settings` are written into that page, and before its root what `firstView` makes: it
 * can be read until the app draws the same.
 */
export function servePages(api: FastifyInstance, folder: string, { settings, firstView }: WrittenIntoPages) {
  const sendFile = (request: FastifyRequest, reply: FastifyReply, file: string) => {
    const page = read(file);
    const accepted = String(request.headers['accept-encoding'] ?? '');
    // The bundler puts a hash of the content into these names: what is cached is never out of date.
    const lasting = file.includes('/_expo/') || file.includes('/assets/');
    const isPicture = /\.(png|svg|ico)$/.test(file); // the page's own: browsers ask for its icon on every page
    const kept = lasting ? 'public, max-age=31536000, immutable' : isPicture ? 'public, max-age=86400' : 'no-cache';
    reply.header('cache-control', kept).header('vary', 'accept-encoding').header('etag', page.etag).type(page.type);
    if (request.headers['if-none-match'] === page.etag) return reply.code(304).send();
    const packing = (Object.keys(packings) as Packing[]).find(one => accepted.includes(one));
    if (!packing || !compressible.has(extname(file))) return reply.send(page.plain);
    page[packing] ??= packings[packing](page.plain);
    return reply.header('content-encoding', packing).send(page[packing]);
  };

  const templates = existsSync(folder) ? readdirSync(folder).filter(name => name.endsWith('.html')) : [];
  const scripts = scriptHashes([
    ...templates.map(name => readFileSync(join(folder, name), 'utf8')),
    paymentPage({} as SimplexPaymentData), // a page of its own within ours
  ]);

  api.setNotFoundHandler(async (request, reply) => {
    const path = decodeURIComponent(request.url.split('?')[0] ?? '/');
    if (isApiPath(path) || request.method !== 'GET')
      return reply.code(404).send({ message: `Nothing answers ${request.method} ${path}`, error_code: 'not_found' });

    const file = join(folder, path);
    const isFile = file.startsWith(folder + sep) && extname(file) !== '' && existsSync(file) && statSync(file).isFile();
    if (isFile && extname(file) !== '.html') return sendFile(request, reply, file);
    // The address of a page may end in an amount, such as 1234.56.
    if (/^\.\D/.test(extname(path))) return reply.code(404).send({ message: `There is no file ${path}` });

    const index = join(folder, 'index.html');
    if (!existsSync(index))
      return reply.type('text/html').send('<p>The website is not built yet. <code>npm start</code> builds it.</p>');
    const templateOf = (name: string) => readFileSync(join(folder, `${name}.html`), 'utf8');
    const first = await firstView(request, templateOf).catch(error => {
      console.error(error); // the app shows it all the same
    });
    const written = settings(request);
    const html = withSettings(readFileSync(index, 'utf8'), written);
    return reply
      .code(first?.status ?? 200)
      .type('text/html; charset=utf-8')
      .header('cache-control', 'no-cache')
      .headers(pageHeaders({ path, settings: written, scripts }))
      .send(first ? withFirstView(html, first) : html);
  });
}
