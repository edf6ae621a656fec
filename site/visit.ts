import type { IncomingHttpHeaders } from 'node:http';
import type { EnvConfig } from '@/core/env/records';
import { withQuery } from '@/core/http/address';
import type { Entry } from '@/i18n/table';
import { readMarket } from '@/navigation/router/market';
import { company as companyEn } from '@/words/en/company';
import { navigation as navigationEn } from '@/words/en/navigation';
import { navigationHeads as headsEn } from '@/words/en/navigationHeads';
import { company as companyVi } from '@/words/vi/company';
import { navigation as navigationVi } from '@/words/vi/navigation';
import { navigationHeads as headsVi } from '@/words/vi/navigationHeads';
import type { Asked, Exchange } from './records';

export type Language = 'en' | 'vi';

const words: Record<Language, Record<string, Entry>> = {
  en: { ...navigationEn, ...companyEn, ...headsEn },
  vi: { ...navigationVi, ...companyVi, ...headsVi },
};

/** The market and language that this browser loaded last, such as "vn-vi". The API's servers note it in a cookie. */
export const marketOf = ({ cookie }: IncomingHttpHeaders) =>
  /(?:^|;\s*)market=([a-z]+(?:-[a-z]+)*)(?=;|$)/i.exec(cookie ?? '')?.[1];

/** Who has not loaded a market yet reads the language of their browser, as the pages do. */
export const languageOf = (headers: IncomingHttpHeaders): Language => {
  const chosen = marketOf(headers)?.replace(/^[a-z]+-/, '') ?? headers['accept-language'];
  return chosen?.startsWith('vi') ? 'vi' : 'en';
};

const regionOf = (headers: IncomingHttpHeaders) =>
  /^[a-z]+-([a-z]+)/i.exec(headers['accept-language'] ?? '')?.[1]?.toLowerCase() ?? '';

export type Visit = ReturnType<typeof openVisit>;
export type Reader = NonNullable<Awaited<ReturnType<Visit['reader']>>>;

/** Somebody opens a page: what its address names, and who is to read it. */
export function openVisit({ url, headers }: Asked, exchange: Exchange) {
  const place = readMarket(url);
  const language = place.locale ? (place.locale === 'vi' ? 'vi' : 'en') : languageOf(headers);
  const region = regionOf(headers);

  /** What the exchange answers in the reader's language; nothing when there is no such thing. */
  async function ask<Answer>(path: string, query: object = {}): Promise<Answer | undefined> {
    const { status, text } = await exchange.ask(withQuery(path, { ...query, locale: language }));
    if (status === 404) return undefined;
    if (status !== 200) throw new Error(`${path} was answered with ${status}`);
    return JSON.parse(text) as Answer;
  }

  /** Nobody where the app begins with something else than the page that the address names. */
  async function readIt() {
    const wanted = place.country ?? marketOf(headers)?.split('-')[0] ?? region;
    const env = await ask<EnvConfig>('/frontend-api/betakiro/env-config', { country: wanted });
    const { current_country: country, current_currency = '', country_names, maintenance_mode } = env?.serverEnv ?? {};
    if (!env || !country || maintenance_mode || (place.country && place.country !== country)) return;

    const currency = current_currency.toUpperCase();
    const values = {
      country_name: country_names?.[country] ?? '',
      country_currency: currency,
      coin: 'Bitcoin',
      currency,
    };
    return {
      country,
      currency,
      language,
      region,
      env,
      serverEnv: env.serverEnv,
      site: exchange.address ?? env.coinCurrencyConfig.domain ?? '',
      ask,
      /** A text of the app. */
      say: (key: string) => {
        const entry = words[language][key] ?? '';
        return String(typeof entry === 'function' ? entry(values) : entry);
      },
      said: (english: string, vietnamese: string) => (language === 'vi' ? vietnamese : english),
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
    /** Visits with the same key see the same page. */
    key: [exchange.address, url, language, region, marketOf(headers), isInPhoneShell, isSignedIn].join(' '),
    hasQuery: url.includes('?'),
    reader: () => {
      reader ??= readIt();
      return reader;
    },
  } as const;
}
