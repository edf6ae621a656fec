import type { IncomingHttpHeaders } from 'node:http';
import type { EnvConfig } from '@/core/env/records';
import { withQuery } from '@/core/http/address';
import { languageOf } from '@/i18n/languageOf';
import { hasWords, setLanguages } from '@/i18n/loadTranslation';
import type { Table } from '@/i18n/table';
import { translate } from '@/i18n/translate';
import { languageHere } from '@/navigation/router/lastingAddress';
import { readMarket } from '@/navigation/router/market';
import { languages } from '@/words';
import { inCountry } from './inCountry';
import type { Asked, Exchange } from './records';
import { wordsIn } from './words';

setLanguages(languages);

/** The market and language that this browser loaded last, such as "vn-vi". The API's servers note it in a cookie. */
export const marketOf = ({ cookie }: IncomingHttpHeaders) =>
  /(?:^|;\s*)market=([a-z]+(?:-[a-z]+)*)(?=;|$)/i.exec(cookie ?? '')?.[1];

/**
 * What reads for others, as search engines and link previews do: its name holds an address or says so ("Twitterbot/1.0"),
 * or is no browser's. Some phones are called "CUBOT".
 */
const isCrawler = ({ 'user-agent': name = '' }: IncomingHttpHeaders) =>
  !/^(Mozilla|Opera)\/(?!.*(https?:|[a-z]bot\/))/.test(name);

/** Those that come once: a chat shows a link for ever as it found it. Other programs look whether we answer. */
const isForReaders = (headers: IncomingHttpHeaders) =>
  isCrawler(headers) && /https?:|bot\b|WhatsApp|Viber|preview/i.test(headers['user-agent'] ?? '');

/**
 * Who has not loaded a market yet reads the language of their browser, as the pages do. Nothing for a crawler: it is to
 * find each language at its own address.
 */
function languageAskedBy(headers: IncomingHttpHeaders): string | undefined {
  const chosen = marketOf(headers)?.replace(/^[a-z]+-/, '');
  if (hasWords(chosen)) return chosen;
  const [first = ''] = (headers['accept-language'] ?? '').split(/[,;]/);
  if (isCrawler(headers) || !/^[a-z]/i.test(first)) return undefined;
  const spoken = languageOf(first);
  return hasWords(spoken) ? spoken : 'en';
}

const regionOf = (headers: IncomingHttpHeaders) =>
  /^[a-z]+-([a-z]+)/i.exec(headers['accept-language'] ?? '')?.[1]?.toLowerCase() ?? '';

type Translate = (key: string, params: object, table: Table) => unknown;

export type Visit = ReturnType<typeof openVisit>;
export type Reader = NonNullable<Awaited<ReturnType<Visit['reader']>>>;

/** Somebody opens a page: what its address names, and who is to read it. */
export function openVisit({ url, headers }: Asked, exchange: Exchange) {
  const place = readMarket(url);
  const [path = '', search] = url.split('?', 2);
  const named = hasWords(place.locale) ? place.locale : languageAskedBy(headers);
  let language = named ?? 'en';
  const region = regionOf(headers);

  /** What the exchange answers in the reader's language; nothing when there is no such thing. */
  async function ask<Answer>(path: string, query: object = {}): Promise<Answer | undefined> {
    const { status, text } = await exchange.ask(withQuery(path, { ...query, locale: language }));
    if (status === 404) return undefined;
    if (status !== 200) throw new Error(`${path} was answered with ${status}`);
    return JSON.parse(text) as Answer;
  }

  async function askEnv(): Promise<EnvConfig | undefined> {
    const wanted = place.country ?? marketOf(headers)?.split('-')[0] ?? region;
    const asked = () => ask<EnvConfig>('/frontend-api/betakiro/env-config', { country: wanted });
    const env = await asked();
    if (!env || named || !place.country) return env;
    // An address without a language stands for that of its country.
    const own = inCountry(env, languageHere);
    if (own === language) return env;
    language = own;
    return asked();
  }
  let env: ReturnType<typeof askEnv> | undefined;
  const envOnce = () => {
    env ??= askEnv();
    return env;
  };

  /** Nobody where the app begins with something else than the page that the address names. */
  async function readIt() {
    const env = await envOnce();
    const { current_country: country, current_currency = '', country_names, maintenance_mode } = env?.serverEnv ?? {};
    if (!env || !country || maintenance_mode || (place.country && place.country !== country)) return;

    const texts = wordsIn(language).written as Table;
    const currency = current_currency.toUpperCase();
    const values = {
      country_name: country_names?.[country] ?? '',
      country_currency: currency,
      coin: 'Bitcoin',
      currency,
    };
    return {
      country,
      /** The country as the address names it, with its language: links lead on in the same one. */
      market: place.country && place.locale ? `${country}-${place.locale}` : country,
      /** Another country in the same way; its own language needs no name. */
      marketIn: (other: string) =>
        place.locale && inCountry(env, () => languageHere(other)) !== language ? `${other}-${language}` : other,
      currency,
      language,
      region,
      env,
      serverEnv: env.serverEnv,
      site: exchange.address ?? env.coinCurrencyConfig.domain ?? '',
      ask,
      /** A text of the app. */
      say: (key: string, params: object = values) => String((translate as Translate)(key, params, texts)),
    } as const;
  }

  let reader: ReturnType<typeof readIt> | undefined;
  /** The shell around the website has an own first screen. */
  const isInPhoneShell = /vantorix-|okhttp/.test(headers['user-agent'] ?? '');
  /** Only the API knows who it is. */
  const isSignedIn = /(?:^|;\s*)(?:__Host-)?session=[^;]/.test(headers.cookie ?? '');
  return {
    ...place,
    isInPhoneShell,
    isSignedIn,
    /** By a search engine or a link preview. */
    isForReaders: isForReaders(headers),
    /** Visits with the same key see the same page. */
    key: [exchange.address, url, named, region, marketOf(headers), isInPhoneShell, isSignedIn].join(' '),
    url,
    path,
    hasQuery: search !== undefined,
    /** Of the list that the address names. */
    page: Math.max(1, Math.trunc(Number(new URLSearchParams(search).get('page'))) || 1),
    reader: () => {
      reader ??= readIt();
      return reader;
    },
    /** What the exchange says of itself to the country that the address names, or to the first one. */
    env: envOnce,
    /** Whoever names no language: the app is told which one the address stands for. */
    isWithoutLanguage: !named,
  } as const;
}
