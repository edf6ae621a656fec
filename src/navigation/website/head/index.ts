import { SERVER_ENV } from '@/core/env/globals';
import type { HeadTexts, Location, Translate } from '@/core/location/records';
import { hasWords } from '@/i18n/loadTranslation';
import type { PageHead } from '@/platform/pageHeadRecord';
import { lastingAddress, lastingAddresses } from '../../router/lastingAddress';
import { heads } from './heads';
import { landingHead } from './landingHead';

export { setPageHead } from '@/platform/pageHead';

type Place = Pick<Location, 'type' | 'payload' | 'pathname' | 'query'>;

interface Asked {
  /** Where the website stands. */
  site: string;
  translate: Translate;
  /** The areas that the page belongs to, where it belongs to some (`RouteDefinition`). */
  modes?: string[];
  /** Of a page that has no other for search engines. */
  title: string;
  /** Search engines leave it out. Links to it may be shared all the same. */
  isClosed?: boolean;
}

const given = <Value>(value: Value | ((...args: never[]) => Value), ...args: unknown[]): Value =>
  typeof value === 'function' ? (value as (...all: unknown[]) => Value)(...args) : value;

/** What a page tells search engines and link previews: the same by the server that sends it as by the app. */
export function pageHead(place: Place, { site, translate, modes, title, isClosed }: Asked): PageHead {
  const { type, payload, query, pathname } = place;
  const known = (heads as Record<string, HeadTexts | undefined>)[type];
  const {
    description = landingHead.description,
    seoTitle,
    keywords,
    robots,
    image,
    dynamicCanonical,
    hasPages,
  } = known ?? {};
  const whole = (address: string) => site + address;
  const shown = {
    title: seoTitle?.(translate, payload) ?? title,
    description: typeof description === 'string' ? translate(description) : description?.(translate, payload),
    image: whole(given(image, payload) ?? '/vantorix-cover.jpg'),
  };
  // A page without a line among the heads is a step on somebody's way, and its address may hold a key.
  if (isClosed || !known) return { ...shown, robots: 'noindex' };

  // Any other page can be reached through every area, and stands in the first.
  const isOfArea = modes || type.startsWith('root.landing');
  const page = Math.trunc(Number(query.page));
  const later = page > 1 && hasPages?.(payload) ? `?page=${page}` : '';
  const path = (dynamicCanonical?.(payload) ?? (isOfArea ? pathname : pathname.replace(/^\/[\w-]+/, '/home'))) + later;
  return {
    ...shown,
    keywords: given(keywords, translate, payload),
    robots: given(robots, payload),
    canonical: whole(lastingAddress(path, hasWords(SERVER_ENV.locale) ? SERVER_ENV.locale : 'en')),
    languages: Object.fromEntries(
      Object.entries(lastingAddresses(path)).map(([language, address]) => [language, whole(address)]),
    ),
  };
}
