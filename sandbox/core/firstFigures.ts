import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { EnvConfig } from '@/core/env/records';
import { readMarket } from '@/navigation/router/market';
import { plainText } from '@/ui/base/html/parseHtml';
import { askForPage } from './askForPage';
import { inLanguage, languageOf, marketOf } from './languages';
import { fillTemplate, type Values } from './template';

/** A stranger at the front door of an area ("btc") or, as "home", of the exchange. */
export interface Visit {
  mode: string;
  country: string;
  env: EnvConfig;
  /** Asks the exchange itself, in the reader's language. */
  ask<Answer>(path: string, query: object): Promise<Answer>;
}

/** A template of `public`, and what fills it; nothing where the app begins with something else. */
export type FiguresOf = (visit: Visit) => Promise<(Values & { template: string }) | undefined>;

/**
 * The first screen of the front doors, written into the page for those who wait for its code. It knows no more than the
 * exchange's own answers. Nothing comes of it where the app begins with something else: with another page, or for who is
 * signed in and has figures of their own.
 */
export function firstFigures(api: FastifyInstance, figuresOf: { home: FiguresOf; market: FiguresOf }) {
  return async (request: FastifyRequest, templateOf: (name: string) => string): Promise<string> => {
    const { mode = 'home', country, locale, rest } = readMarket(request.url);
    const page = mode === 'home' ? 'home' : 'market';
    const isInPhoneShell = /vantorix-|okhttp/.test(request.headers['user-agent'] ?? '');
    const isFrontDoor = !rest && !request.url.includes('?') && (country !== undefined || page === 'home');
    if (!isFrontDoor || request.user || isInPhoneShell) return '';

    const language = locale ? (locale === 'vi' ? 'vi' : 'en') : languageOf(request);
    const answerOf = askForPage(api, request, language);
    const ask = async <Answer>(path: string, query: object) => (await answerOf(path, query)).json<Answer>();
    const region = regionOf(request);
    const wanted = country ?? marketOf(request)?.split('-')[0] ?? region;
    const env = await ask<EnvConfig>('/frontend-api/betakiro/env-config', { country: wanted });
    const { current_country: here = '', country_names: names = {}, maintenance_mode, notice_msgs } = env.serverEnv;
    if ((country && country !== here) || maintenance_mode) return '';
    // Several take turns.
    const notice = notice_msgs?.find(({ place }) => place === 'global');
    const notices = notice ? [{ notice: plainText(notice.message) }] : [];

    const figures = await figuresOf[page]({ mode, country: here, env, ask });
    if (!figures) return '';
    // The browser may remember another market. A region without one is served by this one.
    const places = `${here} ${region in names ? '' : region}`;
    const own = templateOf(figures.template);
    const template = templateOf('firstFigures').replace('<!--page-->', () => own);
    return inLanguage(fillTemplate(template, { ...figures, notices, language, places }), language);
  };
}

const regionOf = ({ headers }: FastifyRequest) =>
  /^[a-z]+-([a-z]+)/i.exec(headers['accept-language'] ?? '')?.[1]?.toLowerCase() ?? '';
