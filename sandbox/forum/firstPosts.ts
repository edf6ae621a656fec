import type { FastifyInstance, FastifyRequest } from 'fastify';
import { readMarket } from '@/navigation/router/market';
import { readerOf } from '../company/readerOf';
import { inLanguage, said } from '../core/languages';
import type { FirstView } from '../core/pages';
import { asText, fillTemplate } from '../core/template';
import { groupLinks, listAt } from './listAt';
import { postAddress } from './postAddress';

/**
 * The posts of the list that an address names, written into the page: their titles can be read and followed before the
 * app's code is there, and by search engines that run none.
 */
export function firstPosts(api: FastifyInstance) {
  return async (request: FastifyRequest, template: string): Promise<FirstView | undefined> => {
    const place = readMarket(request.url);
    if (!['forum', 'news', 'learn'].includes(place.mode ?? '')) return;
    const reader = await readerOf(api, request);
    if (!reader) return;

    const { country, language, ask, site } = reader;
    const list = await listAt(place, ask);
    if (!list?.posts.length) return;
    const body = fillTemplate(template, {
      language,
      forum: said('Forum', 'Diễn đàn'),
      homeAddress: `/home/${country}`,
      forumAddress: `/forum/${country}`,
      title: list.title,
      posts: list.posts.map(post => ({
        address: postAddress(country, post),
        title: post.title,
        description: post.description,
      })),
      others: groupLinks(country),
    });
    const description = list.description ? `<meta name="description" content="${asText(list.description)}">` : '';
    return {
      title: inLanguage(list.title, language),
      head: inLanguage(`<link rel="canonical" href="${asText(site + list.address)}">${description}`, language),
      body: inLanguage(body, language),
    };
  };
}
