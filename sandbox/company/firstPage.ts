/*
 * Prepares a page about the company as data for writePage: title, sections, links, head and
 * structured data. The address picks an outline, the reader supplies language and settings, and
 * some pages add contacts, policy texts or press articles. Whenever a piece that it needs is
 * lacking, the function returns undefined instead of a page.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { PressRecord } from '@/features/company/press/records';
import { structuredData } from '@/features/company/structuredData';
import { readMarket } from '@/navigation/router/market';
import { companyHeads } from '@/navigation/website/head/companyHeads';
import { amlText as amlEn } from '@/words/en/policies/amlText';
import { amlText as amlVi } from '@/words/vi/policies/amlText';
import type { FirstView } from '../core/pages';
import { outlines } from './outlines';
import { readerOf } from './readerOf';
import { writePage } from './writePage';

const policy = { en: amlEn, vi: amlVi };

/** A page about the company, written into the page: most people who find one search for an answer and no app. */
export function firstPage(api: FastifyInstance) {
  return async (request: FastifyRequest, template: string): Promise<FirstView | undefined> => {
    const { mode, country, rest } = readMarket(request.url);
    const wanted = outlines[rest];
    if (mode !== 'home' || !country || !wanted) return;

    const reader = await readerOf(api, request);
    if (!reader) return;
    const { language, ask, serverEnv, site, say } = reader;
    const { about_us_v2_enabled, country_contact: contact } = serverEnv;
    if (rest === '/contact-us' && !contact) return;

    // With the setting on, '/about' shows the outline of '/about-us' and names that address as its
    // own. Without such an outline the wanted one stays.
    const leadsOn = rest === '/about' && about_us_v2_enabled;
    const page = (leadsOn && outlines['/about-us']) || wanted;

    // Parts may come without a text, which then becomes an empty one.
    const parts = (page.parts ?? []).map(([heading, text = '']) => ({ heading: say(heading), text: say(text) }));
    // Each policy entry is a heading followed by any number of texts, joined here into one.
    if (rest === '/anti-money-laundering-policy')
      for (const [heading, ...texts] of policy[language]) parts.push({ heading, text: texts.join(' ') });
    if (rest === '/contact-us' && contact)
      for (const text of [contact.address, contact.email, contact.phone_number]) parts.push({ heading: '', text });
    // Only the press page asks for articles; the others get an empty list and so no links.
    const articles = rest === '/press' ? (await ask('/api/v1/presses/details')).json<PressRecord[]>() : [];

    const title = say(page.title);
    const address = `${site}/home/${country}${leadsOn ? '/about-us' : rest}`;
    return writePage(template, reader, {
      title,
      parts,
      links: articles.map(article => ({ title: article.title, address: article.link })),
      look: page.look,
      head: companyHeads[page.state],
      address,
      jsonLd: structuredData(page.kind, { name: title, address, site, contact }),
    });
  };
}
