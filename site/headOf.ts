import { NOT_FOUND } from '@/core/location/actions';
import { pageHead } from '@/navigation/website/head';
import { type HeadTag, jsonLdText } from '@/platform/ownHeadRecord';
import { metaTags, type PageHead } from '@/platform/pageHeadRecord';
import { inCountry } from './inCountry';
import type { Place } from './openRouter';
import type { FirstView } from './records';
import { asText } from './template';
import type { Reader } from './visit';

/** What a page tells search engines and link previews. Without a reader the exchange has nothing to show for now. */
export function headOf(reader: Reader | undefined, place: Place, view?: FirstView): PageHead {
  const { modes, data, payload, type } = place;
  const isMissing = type === NOT_FOUND || view?.status === 404;
  if (!reader) return { title: 'Vantorix', robots: isMissing ? 'noindex' : undefined };
  const { site, say, env } = reader;
  const title = data.title ? `${say(data.title)} · Vantorix` : 'Vantorix';
  if (isMissing) return { title: view?.title ?? title, robots: 'noindex' };
  const isClosed = data.noSEO || data.access === 'user';
  const known = { ...place, payload: { ...payload, ...view?.params } };
  const head = inCountry(env, () => pageHead(known, { site, translate: say, modes, title, isClosed }));
  const { title: own = head.title, description = head.description, image = head.image } = view ?? {};
  return { ...head, title: own, description, image };
}

/** As it stands in the page. By the mark of a page's own tags the app knows them, and puts newer ones in their place. */
export function writeHead(head: PageHead, own: HeadTag[] = []): string {
  const { title, canonical, languages = {} } = head;
  const isOwn = (name: string) => own.some(tag => 'meta' in tag && tag.name === name);
  return [
    `<title>${asText(title)}</title>`,
    ...metaTags(head).map(([by, name, text]) =>
      text && !isOwn(name) ? `<meta ${by}="${name}" content="${asText(text)}">` : '',
    ),
    canonical ? `<link rel="canonical" href="${asText(canonical)}">` : '',
    ...Object.entries(languages).map(
      ([language, address]) => `<link rel="alternate" hreflang="${language}" href="${asText(address)}">`,
    ),
    ...own.map(tag =>
      'meta' in tag
        ? `<meta data-own ${tag.meta}="${tag.name}" content="${asText(tag.content)}">`
        : `<script data-own type="application/ld+json">${jsonLdText(tag.jsonLd)}</script>`,
    ),
  ]
    .filter(Boolean)
    .join('\n');
}
