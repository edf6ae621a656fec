import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { PressRecord } from '@/company/press/records';
import { structuredData } from '@/company/structuredData';
import type { EnvConfig } from '@/core/env/records';
import type { HeadTexts } from '@/core/location/records';
import type { Entry } from '@/i18n/table';
import { readMarket } from '@/navigation/router/market';
import { companyHeads } from '@/navigation/website/head/companyHeads';
import { company as companyEn } from '@/words/en/company';
import { heads as headsEn } from '@/words/en/heads';
import { navigation as navigationEn } from '@/words/en/navigation';
import { amlText as amlEn } from '@/words/en/policies/amlText';
import { company as companyVi } from '@/words/vi/company';
import { heads as headsVi } from '@/words/vi/heads';
import { navigation as navigationVi } from '@/words/vi/navigation';
import { amlText as amlVi } from '@/words/vi/policies/amlText';
import { askForPage } from '../core/askForPage';
import { inLanguage, languageOf } from '../core/languages';
import type { FirstView } from '../core/pages';
import { asText, fillTemplate } from '../core/template';
import { writeHead } from '../forum/writeHtml';
import { outlines } from './outlines';

const words: Record<'en' | 'vi', Record<string, Entry>> = {
  en: { ...navigationEn, ...companyEn, ...headsEn },
  vi: { ...navigationVi, ...companyVi, ...headsVi },
};
const policy = { en: amlEn, vi: amlVi };

/** A page about the company, written into the page: most people who find one search for an answer and no app. */
export function firstPage(api: FastifyInstance) {
  return async (request: FastifyRequest, template: string): Promise<FirstView | undefined> => {
    const { mode, country = '', locale, rest } = readMarket(request.url);
    const wanted = outlines[rest];
    if (mode !== 'home' || !country || !wanted) return;

    const language = locale ? (locale === 'vi' ? 'vi' : 'en') : languageOf(request);
    const ask = askForPage(api, request, language);
    const env = await ask('/frontend-api/betakiro/env-config', { country });
    const { serverEnv, coinCurrencyConfig } = env.json<EnvConfig>();
    const { current_country, maintenance_mode, about_us_v2_enabled, country_contact: contact } = serverEnv;
    if (current_country !== country || maintenance_mode) return;
    if (rest === '/contact-us' && !contact) return;

    const leadsOn = rest === '/about' && about_us_v2_enabled;
    const page = (leadsOn && outlines['/about-us']) || wanted;
    const site = coinCurrencyConfig.domain ?? `${request.protocol}://${request.host}`;
    const values = {
      country_name: serverEnv.country_names?.[country] ?? '',
      coin: 'Bitcoin',
      currency: (serverEnv.current_currency ?? '').toUpperCase(),
    };
    const say = (key: string) => {
      const entry = words[language][key] ?? '';
      return String(typeof entry === 'function' ? entry(values) : entry);
    };

    const parts = (page.parts ?? []).map(([heading, text = '']) => ({ heading: say(heading), text: say(text) }));
    if (rest === '/anti-money-laundering-policy')
      for (const [heading, ...texts] of policy[language]) parts.push({ heading, text: texts.join(' ') });
    if (rest === '/contact-us' && contact)
      for (const text of [contact.address, contact.email, contact.phone_number]) parts.push({ heading: '', text });
    const articles = rest === '/press' ? (await ask('/api/v1/presses/details')).json<PressRecord[]>() : [];

    const title = say(page.title);
    const address = `${site}/home/${country}${leadsOn ? '/about-us' : rest}`;
    const { seoTitle, description }: HeadTexts = companyHeads[page.state];
    const told = (typeof description === 'string' ? say(description) : description?.(say, {})) ?? '';
    const body = fillTemplate(template, {
      language,
      look: page.look ?? '',
      title,
      parts,
      links: articles.map(article => ({ title: article.title, address: article.link })),
    });
    return {
      title: seoTitle?.(say, {}) ?? title,
      head: [
        `<meta name="description" content="${asText(told)}">`,
        `<meta property="og:description" content="${asText(told)}">`,
        writeHead([{ jsonLd: structuredData(page.kind, { name: title, address, site, contact }) }], address, 'index'),
      ].join('\n'),
      body: inLanguage(body, language),
    };
  };
}
