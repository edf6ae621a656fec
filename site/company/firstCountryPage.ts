/*
 * Decides from the visit whether a country's page or one with Bitcoin prices is wanted, gathers
 * what it needs, and returns a function that draws it later. `countryPage` asks the API for its
 * texts, while `calculator` works from the rates in `serverEnv`. Both hand back a draw function or
 * nothing, and `countryPage` may say 'missing' instead.
 */
import { multiply } from '@/core/amounts';
import { popularConversions } from '@/features/company/converter/popular';
import { questionsData } from '@/features/company/country-page/questionsData';
import type { CountryPageAnswer } from '@/features/company/country-page/records';
import { structuredData } from '@/features/company/structuredData';
import { lastingAddress } from '@/navigation/router/lastingAddress';
import { hasOwnLanding } from '../home/firstLanding';
import type { First } from '../records';
import type { Reader } from '../visit';
import { writePage } from './writePage';

/** A country's own page, or what Bitcoin costs in its money, written into the page. */
export const firstCountryPage: First = async visit => {
  const { mode, country, rest } = visit;
  const isCountryPage = mode === 'r' && !rest;
  // Other addresses stop here without opening a reader, and `firstView` goes on to its next
  // candidate.
  const reader = country && (isCountryPage || mode === 'calculator') ? await visit.reader() : undefined;
  const draw = reader && (isCountryPage ? await countryPage(reader) : calculator(reader));
  if (!draw) return;
  return templateOf =>
    draw === 'missing' ? { status: 404, body: '' } : writePage(templateOf('firstPage'), reader, draw());
};

async function countryPage(reader: Reader) {
  if (hasOwnLanding(reader)) return; // in place of this page
  const { ask, country, market, marketIn, currency, say } = reader;
  const answer = await ask<CountryPageAnswer>('/api/v1/sublanding_pages', { country_code: country });
  // This becomes a status of 404, whereas returning nothing would leave the address to the next
  // candidate in `firstView`.
  if (!answer) return 'missing';
  const { page, countries } = answer;
  const facts = [...page.reasons, ...page.questions].map(({ title, content }) => ({ heading: title, text: content }));
  return () => ({
    title: page.hero_head,
    parts: [{ heading: '', text: page.hero_desc }, ...facts, { heading: '', text: page.about_detail }],
    links: [
      { title: say('converter_head'), address: `/calculator/${market}/${currency.toLowerCase()}` },
      ...countries
        .filter(({ country_code }) => country_code !== country)
        .map(({ country_code, country_name }) => ({ title: country_name, address: `/r/${marketIn(country_code)}` })),
    ],
    jsonLd: questionsData(page.questions),
  });
}

function calculator({ site, country, market, language, currency, serverEnv, say }: Reader) {
  // A missing rate counts as 0, and a price of 0 gives no page. With a `btc_rate` of 60000 and 18
  // for the currency, the price is 1080000.
  const price = multiply(serverEnv.btc_rate ?? 0, serverEnv.currency_rates?.[currency] ?? 0);
  if (!price) return;
  const title = say('converter_head');
  // Called while drawing, which `firstView` does within `inCountry`; worked out right here, it
  // would run before that.
  const address = () => site + lastingAddress(`/calculator/${country}/${currency.toLowerCase()}`, language);
  const conversions = () =>
    popularConversions(currency, price).flatMap(({ from, to, lines }) =>
      lines.map(({ amount, worth }) => ({ heading: '', text: `${amount} ${from} = ${worth} ${to}` })),
    );
  return () => ({
    title,
    parts: [{ heading: '', text: say('converter_desc') }, ...conversions()],
    links: [{ title: say('cano_title_sublanding'), address: `/r/${market}` }],
    jsonLd: structuredData('WebPage', { name: title, address: address(), site, contact: serverEnv.country_contact }),
  });
}
