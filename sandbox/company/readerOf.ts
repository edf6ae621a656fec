/*
 * Works out market, language and settings for a page written on the server, and gives that page
 * the means to ask and speak further. The address comes first, since its country and language
 * shape the question for the settings; their answer then decides whether there is a reader at all.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { EnvConfig } from '@/core/env/records';
import type { Entry } from '@/i18n/table';
import { readMarket } from '@/navigation/router/market';
import { company as companyEn } from '@/words/en/company';
import { navigation as navigationEn } from '@/words/en/navigation';
import { navigationHeads as headsEn } from '@/words/en/navigationHeads';
import { company as companyVi } from '@/words/vi/company';
import { navigation as navigationVi } from '@/words/vi/navigation';
import { navigationHeads as headsVi } from '@/words/vi/navigationHeads';
import { askForPage } from '../core/askForPage';
import { languageOf } from '../core/languages';

/**
 * Where a key occurs twice, the later table wins: `company` over `navigation`, and the heads over
 * both.
 */
const words: Record<'en' | 'vi', Record<string, Entry>> = {
  en: { ...navigationEn, ...companyEn, ...headsEn },
  vi: { ...navigationVi, ...companyVi, ...headsVi },
};

/**
 * What is left once the promise and the case of nobody are taken away.
 */
export type Reader = NonNullable<Awaited<ReturnType<typeof readerOf>>>;

/**
 * Who opens a page that is written before the app's code is there: in which market, and how to speak with them. Nobody
 * where the app begins with something else than this page.
 */
export async function readerOf(api: FastifyInstance, request: FastifyRequest) {
  const { country = '', locale } = readMarket(request.url);
  // A language in the address wins over what the request itself tells; anything there but "vi"
  // counts as English.
  const language = locale ? (locale === 'vi' ? 'vi' : 'en') : languageOf(request);
  const ask = askForPage(api, request, language);
  const answer = await ask('/frontend-api/betakiro/env-config', { country });
  const { serverEnv, coinCurrencyConfig } = answer.json<EnvConfig>();
  // Callers get undefined here and must check for it.
  if (serverEnv.current_country !== country || serverEnv.maintenance_mode) return;

  const currency = (serverEnv.current_currency ?? '').toUpperCase();
  const values = {
    country_name: serverEnv.country_names?.[country] ?? '',
    country_currency: currency,
    coin: 'Bitcoin',
    currency,
  };
  // An unknown key gives an empty string. Entries that are functions get all the values and pick
  // what they need.
  const say = (key: string) => {
    const entry = words[language][key] ?? '';
    return String(typeof entry === 'function' ? entry(values) : entry);
  };
  const site = coinCurrencyConfig.domain ?? `${request.protocol}://${request.host}`;
  return { country, currency, language, ask, serverEnv, site, say } as const;
}
