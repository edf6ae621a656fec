import type { First } from '../records';
import { asText, fillTemplate } from '../template';
import { frameOf } from './frameOf';
import { groupLinks, listAt } from './listAt';
import { postAddress } from './postAddress';

/**
 * The posts of the list that an address names, written into the page: their titles can be read and followed before the
 * app's code is there, and by search engines that run none.
 */
export const firstPosts: First = async visit => {
  const isList = visit.country && ['forum', 'news', 'learn'].includes(visit.mode ?? '');
  const reader = isList ? await visit.reader() : undefined;
  const list = reader && (await listAt(visit, reader));
  if (!reader || !list?.posts.length) return;

  return templateOf => {
    const { country, site } = reader;
    const description = list.description ? `<meta name="description" content="${asText(list.description)}">` : '';
    return {
      title: list.title,
      head: `<link rel="canonical" href="${asText(site + list.address)}">${description}`,
      body: fillTemplate(templateOf('firstPost'), {
        ...frameOf(reader),
        title: list.title,
        posts: list.posts.map(post => ({
          address: postAddress(country, post),
          title: post.title,
          description: post.description,
        })),
        others: groupLinks(reader),
      }),
    };
  };
};
