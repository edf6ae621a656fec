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

export const inLanguage = (text: string, language: Language = 'en') =>
  text.includes('\uE000') ? text.replace(both, language === 'vi' ? '$2' : '$1') : text;

/**
 * What people send holds none of these marks, not even in the depths of a record: what stands between two is cut out of
 * the finished answer, whoever wrote it.
 */
export const withoutMarks = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.replace(/[\uE000-\uE002]/g, '') as Value;
  if (!value || typeof value !== 'object' || Buffer.isBuffer(value)) return value;
  if (Array.isArray(value)) return value.map(withoutMarks) as Value;
  return Object.fromEntries(
    Object.entries(value).map(([name, one]) => [withoutMarks(name), withoutMarks(one)]),
  ) as Value;
};

/** The same for an address, where they stand encoded. Others take their place: what is left can't form new ones. */
export const addressWithoutMarks = (address: string) => address.replace(/%EE%80%8[0-2]/gi, '%EF%BF%BD');

/** A whole record in the reader's language. */
export const recordInLanguage = <Fields extends object>(fields: Fields, language?: Language): Fields =>
  JSON.parse(inLanguage(JSON.stringify(fields), language));

/** The market and language that this browser loaded last, such as "vn-vi". Links in mails lead there: nothing else counts. */
export const marketOf = ({ headers }: Pick<FastifyRequest, 'headers'>) => site.marketOf(headers);

/**
 * A question may name its language; the app says with each request which one its window speaks. Who does neither is
 * answered in that of the market they loaded last, or of their browser.
 */
export function languageOf(request: Pick<FastifyRequest, 'headers' | 'query'>): Language {
  const { locale } = request.query as { locale?: string };
  const { 'x-locale': spoken, 'accept-language': known } = request.headers;
  const chosen = locale ?? spoken ?? marketOf(request)?.replace(/^[a-z]+-/, '') ?? known;
  return String(chosen).startsWith('vi') ? 'vi' : 'en';
}
