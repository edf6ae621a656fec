import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { paymentPage } from '@/features/buy/card/paymentPage';
import type { SimplexPaymentData } from '@/features/buy/card/records';
import { languages } from '@/words';
import { appLinks } from './appLinks';
import { fileAt, type Packed, pack, sendFile } from './files';
import { fileForCrawlers } from './forCrawlers';
import { keeper } from './kept';
import { pageHeaders, scriptHashes } from './pageHeaders';
import { type Answer, type Asked, type Exchange, NoAnswer } from './records';
import { routerIsReady } from './router';
import { asText } from './template';
import { openVisit, type Visit } from './visit';
import { within } from './within';
import { writeInto } from './writeInto';

/**
 * Writes the build settings into a page, where `src/platform/settings.web.ts` reads them, and our languages, for what the
 * page asks before it has any code.
 */
export const withSettings = (html: string, settings: object) => {
  const written = { languages: Object.keys(languages).join(' '), 'vantorix-settings': JSON.stringify(settings) };
  const tags = Object.entries(written).map(([name, content]) => `<meta name="${name}" content="${asText(content)}">`);
  return html.replace('</title>', () => `</title>${tags.join('')}`);
};

/** So long a visitor waits for what the exchange's servers say, in ms. The app shows it all the same. */
export const PATIENCE = 300;

export interface Habits {
  /** In place of `PATIENCE`. */
  patience?: number;
  /** So long a drawn page serves everybody who sees the same, in ms. */
  fresh?: number;
}

const MOST_PAGES = 500;
/** Search engines and link previews come seldom, and what they miss is missed by all who read there. */
const PATIENCE_OF_ENGINES = 5000;

interface Page {
  status: number;
  content: Packed;
}

const plainPage = (status: number, text: string, type: string): Answer => ({
  status,
  headers: { 'content-type': `${type}; charset=utf-8` },
  body: Buffer.from(text),
});

/**
 * The website out of a folder with its built files. Every address that is no file opens the one page, so that any page of
 * the app can be opened and reloaded by its address. Settings are written into that page, and before its root what
 * strangers come to see: it can be read until the app draws the same. Nothing comes of the address of a file that the
 * website doesn't have.
 */
export function openSite(folder: string, { patience = PATIENCE, fresh = 3000 }: Habits = {}) {
  const templates = existsSync(folder) ? readdirSync(folder).filter(name => name.endsWith('.html')) : [];
  const templateOf = (name: string) => readFileSync(join(folder, `${name}.html`), 'utf8');
  const scripts = scriptHashes([
    ...templates.map(name => readFileSync(join(folder, name), 'utf8')),
    paymentPage({} as SimplexPaymentData), // a page of its own within ours
  ]);

  if (templates.includes('index.html')) void routerIsReady();

  const keep = keeper<Page>(fresh, MOST_PAGES);
  const draw = async (visit: Visit, settings: object): Promise<Page> => {
    const { status, html } = await writeInto(templateOf('index'), visit, templateOf);
    return { status, content: { plain: Buffer.from(withSettings(html, settings)) } };
  };
  const bare = new WeakMap<Exchange, Page>();
  const barePage = (exchange: Exchange): Page => {
    const html = () => Buffer.from(withSettings(templateOf('index'), exchange.settings));
    const page = bare.get(exchange) ?? { status: 200, content: { plain: html() } };
    bare.set(exchange, page);
    return page;
  };

  return async (asked: Asked, exchange: Exchange): Promise<Answer | undefined> => {
    // Browsers read "//name" as another site: no link and no step within such a page would stay on ours.
    const ownAddress = asked.url.replace(/^[/\\]+/, '/');
    if (ownAddress !== asked.url) return { status: 301, headers: { location: ownAddress } };

    const path = readablePath(asked.url);
    const links = appLinks(path);
    if (links) return plainPage(200, JSON.stringify(links), 'application/json');
    const found = await fileForCrawlers(path, exchange);
    if (found) return plainPage(200, found.text, found.type);
    const file = fileAt(folder, path);
    if (file) return sendFile(file, asked);
    // The address of a page may end in an amount, such as 1234.56.
    if (/^\.\D/.test(extname(path))) return undefined;
    if (!templates.includes('index.html'))
      return plainPage(200, '<p>The website is not built yet. <code>npm start</code> builds it.</p>', 'text/html');

    const visit = openVisit(asked, exchange);
    const drawn = keep(visit.key, () => draw(visit, exchange.settings)).catch(error => {
      const isOurs = !(error instanceof NoAnswer || error instanceof URIError); // or an address that nobody can read
      if (isOurs) console.error(error);
      return undefined;
    });
    const wait = visit.isForReaders ? Math.max(patience, PATIENCE_OF_ENGINES) : patience;
    const page = (await within(wait, drawn)) ?? barePage(exchange);
    const { body, headers } = pack(page.content, asked);
    return {
      status: page.status,
      headers: {
        'content-type': 'text/html; charset=utf-8',
        'cache-control': 'no-cache',
        // The language is that of the address, or of who asks.
        vary: 'accept-encoding, accept-language, cookie, user-agent',
        ...headers,
        ...pageHeaders({ path, scripts, ...exchange }),
      },
      body,
    };
  };
}

/** An address that nobody can read is that of a page which says so. */
function readablePath(url: string) {
  const [path = '/'] = url.split('?');
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
