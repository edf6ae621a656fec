import { localeOfDates } from '@/core/dates/localeOfDates';
import { SERVER_ENV } from '@/core/env/globals';
import type { Entry, Table } from '@/i18n/table';
import { setDeviceLanguage } from '@/platform/words';
import type { Known, Params, Result } from './words';

/** The texts in use. Replaced as a whole, never edited. */
export let TRANSLATIONS: Table = {};

export const setTranslations = (table: Table) => {
  TRANSLATIONS = table;
};

/**
 * The text of a key in the language in use. Entries that hold links or marked words give an element instead: it is
 * placed as a child of a text and never joined into one.
 *
 * Keys also come from servers. One that no table knows is shown as it stands, or, with `readable`, as words:
 * "bank_transfer" becomes "Bank transfer".
 */
export function translate<const Key extends string>(
  key: Key & Known<Key>,
  params: Params<Key> = {} as Params<Key>,
  table: Table = TRANSLATIONS,
  readable = false,
): Result<Key> {
  const entry: Entry | undefined = Object.hasOwn(table, key) ? table[key] : undefined;
  const given = typeof entry === 'function' ? entry(withDefaults(params)) : (entry ?? (readable ? asWords(key) : key));
  return given as Result<Key>;
}

/** A param that the caller leaves out is the coin in use, or nothing: never the word "undefined". */
const withDefaults = (params: object) =>
  new Proxy(params, {
    get: (given, name) => {
      const value: unknown = Reflect.get(given, name);
      if (value !== undefined) return value;
      if (name === 'coin') return SERVER_ENV.coin_currency_name ?? SERVER_ENV.coin_currency ?? '';
      if (name === 'COIN') return SERVER_ENV.COIN_CURRENCY ?? '';
      return '';
    },
  });

const asWords = (key: string) => {
  const words = key.replaceAll('_', ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

setDeviceLanguage(key => translate(key, {}, TRANSLATIONS, true), localeOfDates);
