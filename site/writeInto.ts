import { pageApart } from '@/app/pagesApart';
import { NOT_FOUND } from '@/core/location/actions';
import { directionOf } from '@/platform/directionOf';
import type { PageHead } from '@/platform/pageHeadRecord';
import { unloadedWords } from '@/words/unloadedWords';
import { writePage } from './company/writePage';
import { firstView } from './firstView';
import { headOf, writeHead } from './headOf';
import type { FirstView, TemplateOf } from './records';
import { routerOf } from './router';
import { asText } from './template';
import type { Reader, Visit } from './visit';

/**
 * Writes into the app's page what can be known of it without the app's code: its language, what it is, and what strangers
 * come to read. Search engines and link previews run none.
 */
export async function writeInto(html: string, visit: Visit, templateOf: TemplateOf) {
  const env = await visit.env();
  // The phone app in a browser is there to be tried, and no page of the website.
  if (!env || visit.mode === 'phone' || pageApart(visit.url.split('?')[0] ?? '')) return { status: 200, html };

  const place = (await routerOf(env))(visit.url);
  const reader = await visit.reader();
  const found = place.type === NOT_FOUND ? { status: 404, body: '' } : await firstView(visit, templateOf);
  const view = found?.status === 404 && reader ? nothingHere(reader, templateOf) : found;
  const { status = 200, body = '', tags } = view ?? {};
  const head = headOf(reader, place, view);
  const written = html
    .replace(/<title>.*?<\/title>/, () => writeHead(head, tags))
    .replace('<html lang="en">', whole => (reader ? languageOf(reader, visit) : whole))
    .replace('<div id="first">', whole => (reader ? inCaseItFails(reader) : whole))
    .replace('<noscript>', whole => (body ? whole : whole + inShort(head)))
    .replace('<div id="root">', root => body + root);
  return { status, html: written };
}

/** What can be read of a page that only the app can draw. */
const inShort = ({ title, description = '' }: PageHead) => `<h1>${asText(title)}</h1><p>${asText(description)}</p>`;

/** The app asks the browser for its language. Who has none is told the one in which the page is sent. */
function languageOf({ language, country }: Reader, { isWithoutLanguage }: Visit) {
  const locale = isWithoutLanguage ? ` data-locale="${language}-${country.toUpperCase()}"` : '';
  return `<html lang="${language}" dir="${directionOf(language)}"${locale}>`;
}

/** What the page says when its code does not arrive, and the app while it looks for its servers. */
function inCaseItFails({ language, say }: Reader) {
  const words = {
    failed: say('exchange_not_reached'),
    looking: unloadedWords(language).looking,
    again: say('ui_try_again'),
  };
  const data = Object.entries(words).map(([name, text]) => ` data-${name}="${asText(text)}"`);
  return `<div id="first"${data.join('')}>`;
}

/** For who came by an old link or a typing mistake. */
const nothingHere = (reader: Reader, templateOf: TemplateOf): FirstView => ({
  status: 404,
  title: reader.say('page_not_found'),
  ...writePage(templateOf('firstPage'), reader, {
    title: reader.say('page_not_found'),
    parts: [{ heading: '', text: reader.say('page_not_found_2') }],
    links: [
      { title: reader.say('go_to_vantorix'), address: `/home/${reader.market}` },
      { title: reader.say('forum'), address: `/forum/${reader.market}` },
    ],
  }),
});
