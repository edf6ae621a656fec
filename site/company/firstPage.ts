/*
 * Looks up the outline for an address, turns its keys into words with `say`, adds what a few pages
 * get from elsewhere, and leaves the rest to `writePage`. Addresses without an outline, a country
 * or a reader yield nothing. Whatever must be asked for is asked before the returned function
 * exists, as drawing doesn't wait for answers.
 */
import type { PressRecord } from '@/features/company/press/records';
import { structuredData } from '@/features/company/structuredData';
import { lastingAddress } from '@/navigation/router/lastingAddress';
import type { First } from '../records';
import { wordsIn } from '../words';
import { outlines } from './outlines';
import { writePage } from './writePage';

/** A page about the company, written into the page: most people who find one search for an answer and no app. */
export const firstPage: First = async visit => {
  const { mode, country, rest } = visit;
  const wanted = outlines[rest];
  const reader = mode === 'home' && country && wanted ? await visit.reader() : undefined;
  if (!wanted || !reader) return;
  const { language, ask, serverEnv, site, say } = reader;
  const { about_us_v2_enabled, country_contact: contact } = serverEnv;
  if (rest === '/contact-us' && !contact) return;

  // With the setting on, `/about` shows the outline of `/about-us` and names that as its lasting
  // address. `rest` stays `/about`, so the conditions below still go by what was asked for.
  const leadsOn = rest === '/about' && about_us_v2_enabled;
  const page = (leadsOn && outlines['/about-us']) || wanted;

  const parts = (page.parts ?? []).map(([heading, text = '']) => ({ heading: say(heading), text: say(text) }));
  if (rest === '/anti-money-laundering-policy')
    for (const [heading, ...texts] of wordsIn(language).amlText) parts.push({ heading, text: texts.join(' ') });
  if (rest === '/contact-us' && contact)
    for (const text of [contact.address, contact.email, contact.phone_number]) parts.push({ heading: '', text });
  // Without an answer the list is empty, and the page is still written, with no links.
  const articles = (rest === '/press' && (await ask<PressRecord[]>('/api/v1/presses/details'))) || [];

  const title = say(page.title);
  return templateOf => {
    const address = site + lastingAddress(`/home/${country}${leadsOn ? '/about-us' : rest}`, language);
    return writePage(templateOf('firstPage'), reader, {
      title,
      parts,
      links: articles.map(article => ({ title: article.title, address: article.link })),
      look: page.look,
      jsonLd: structuredData(page.kind, { name: title, address, site, contact }),
    });
  };
};
