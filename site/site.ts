import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { paymentPage } from '@/features/buy/card/paymentPage';
import type { SimplexPaymentData } from '@/features/buy/card/records';
import { appLinks } from './appLinks';
import { fileAt, pack, sendFile } from './files';
import { firstView } from './firstView';
import { pageHeaders, scriptHashes } from './pageHeaders';
import type { Answer, Asked, Exchange, FirstView } from './records';
import { asText } from './template';
import { openVisit } from './visit';

/** Writes the build settings into a page, where `src/platform/settings.web.ts` reads them. */
export const withSettings = (html: string, settings: object) =>
  html.replace(
    '</title>',
    () => `</title><meta name="vantorix-settings" content="${asText(JSON.stringify(settings))}">`,
  );

const withFirstView = (html: string, { title, head = '', body }: FirstView) =>
  html
    .replace(/<title>.*?<\/title>/, whole => (title ? `<title>${asText(title)}</title>${head}` : whole))
    .replace('<div id="root">', root => body + root);

const plain = (status: number, text: string, type = 'text/plain'): Answer => ({
  status,
  headers: { 'content-type': `${type}; charset=utf-8` },
  body: Buffer.from(text),
});

/**
 * The website out of a folder with its built files. Every address that is no file opens the one page, so that any page of
 * the app can be opened and reloaded by its address. Settings are written into that page, and before its root what
 * strangers come to see: it can be read until the app draws the same.
 */
export function openSite(folder: string) {
  const templates = existsSync(folder) ? readdirSync(folder).filter(name => name.endsWith('.html')) : [];
  const templateOf = (name: string) => readFileSync(join(folder, `${name}.html`), 'utf8');
  const scripts = scriptHashes([
    ...templates.map(name => readFileSync(join(folder, name), 'utf8')),
    paymentPage({} as SimplexPaymentData), // a page of its own within ours
  ]);

  return async (asked: Asked, exchange: Exchange): Promise<Answer> => {
    const path = decodeURIComponent(asked.url.split('?')[0] ?? '/');
    const links = appLinks(path);
    if (links) return plain(200, JSON.stringify(links), 'application/json');
    const file = fileAt(folder, path);
    if (file) return sendFile(file, asked);
    // The address of a page may end in an amount, such as 1234.56.
    if (/^\.\D/.test(extname(path))) return plain(404, `There is no file ${path}`);
    if (!existsSync(join(folder, 'index.html')))
      return plain(200, '<p>The website is not built yet. <code>npm start</code> builds it.</p>', 'text/html');

    const first = await firstView(openVisit(asked, exchange), templateOf).catch(error => {
      console.error(error); // the app shows it all the same
    });
    const html = withSettings(templateOf('index'), exchange.settings);
    const packed = pack({ plain: Buffer.from(first ? withFirstView(html, first) : html) }, asked);
    return {
      status: first?.status ?? 200,
      headers: {
        'content-type': 'text/html; charset=utf-8',
        'cache-control': 'no-cache',
        vary: 'accept-encoding',
        ...packed.headers,
        ...pageHeaders({ path, scripts, ...exchange }),
      },
      body: packed.body,
    };
  };
}
