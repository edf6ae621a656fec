import type { FastifyRequest } from 'fastify';
import * as site from '../../site/visit';

/** The languages that the exchange itself speaks. */
export type Language = 'en' | 'vi';

/** Characters that nobody types hold both languages of a text together. */
const both = /\uE000([^\uE001]*)\uE001([^\uE002]*)\uE002/g;

/**
 * A text in both languages, carried as one: a trade or a message need not know who will read it. When it leaves the
 * exchange, the reader's language remains.
 */
export const said = (english: string, vietnamese: string) => `\uE000${english}\uE001${vietnamese}\uE002`;

/** What countries are called in the reader's language. Ask once for many: looking a language up takes long. */
export function namesIn(locale: string) {
  const names = new Intl.DisplayNames([locale, 'en'], { type: 'region' });
  return (country: string) => names.of(country.toUpperCase()) ?? country;
}

/** A country by its code, carried the same way: its reader gets the name in any language, not only in ours. */
export const saidCountry = (code: string) => `\uE003${code}\uE004`;
const country = /\uE003([^\uE004]*)\uE004/g;

export function inLanguage(text: string, locale = 'en') {
  const said = text.includes('\uE000') ? text.replace(both, locale === 'vi' ? '$2' : '$1') : text;
  if (!said.includes('\uE003')) return said;
  const nameHere = namesIn(locale);
  return said.replace(country, (_, code: string) => nameHere(code));
}

/**
 * What people send holds none of these marks, not even in the depths of a record: what stands between two is cut out of
 * the finished answer, whoever wrote it.
 */
export const withoutMarks = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.replace(/[\uE000-\uE004]/g, '') as Value;
  if (!value || typeof value !== 'object' || Buffer.isBuffer(value)) return value;
  if (Array.isArray(value)) return value.map(withoutMarks) as Value;
  return Object.fromEntries(
    Object.entries(value).map(([name, one]) => [withoutMarks(name), withoutMarks(one)]),
  ) as Value;
};

/** The same for an address, where they stand encoded. Others take their place: what is left can't form new ones. */
export const addressWithoutMarks = (address: string) => address.replace(/%EE%80%8[0-4]/gi, '%EF%BF%BD');

/** A whole record in the reader's language. */
export const recordInLanguage = <Fields extends object>(fields: Fields, language?: Language): Fields =>
  JSON.parse(inLanguage(JSON.stringify(fields), language));

/** The market and language that this browser loaded last, such as "vn-vi". Links in mails lead there: nothing else counts. */
export const marketOf = ({ headers }: Pick<FastifyRequest, 'headers'>) => site.marketOf(headers);

/**
 * A question may name its language; the app says with each request which one its window speaks. Who does neither is
 * answered in that of the market they loaded last, or of their browser.
 */
export function localeOf(request: Pick<FastifyRequest, 'headers' | 'query'>) {
  const { locale: asked } = request.query as { locale?: string };
  const { 'x-locale': spoken, 'accept-language': known } = request.headers;
  const chosen = asked ?? spoken ?? marketOf(request)?.replace(/^[a-z]+-/, '') ?? known;
  const [locale = 'en'] = /^[a-z]{2}(-[A-Z]{2})?\b/.exec(String(chosen)) ?? [];
  return locale.startsWith('vi') ? 'vi' : locale;
}

/** Which of our own two languages such a reader gets. */
export const languageOf = (request: Parameters<typeof localeOf>[0]): Language =>
  localeOf(request) === 'vi' ? 'vi' : 'en';
