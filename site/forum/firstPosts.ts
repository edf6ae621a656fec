import { pageNumbers } from '@/ui/base/pageNumbers';
import type { First } from '../records';
import { fillTemplate } from '../template';
import { frameOf } from './frameOf';
import { groupLinks, listAt } from './listAt';
import { postAddress } from './postAddress';

/**
 * The posts of the list that an address names, written into the page: their titles can be read and followed before the
 * app's code is there, and by search engines that run none.
 */
export const firstPosts: First = async visit => {
  const reader =
    ['forum', 'news', 'learn'].includes(visit.mode ?? '') && visit.country ? await visit.reader() : undefined;
  const list = reader && (await listAt(visit, reader));
  if (!list) return;
  if (list.isMissing) return () => ({ status: 404, body: '' });

  const { market, say } = reader;
  const { posts, page = 1, pageCount = 1, heading, ...own } = list;
  const numbers = pageNumbers(page, pageCount, 2, 1).flatMap(number => number ?? []);
  return templateOf => ({
    ...own,
    body: fillTemplate(templateOf('firstPost'), {
      ...frameOf(reader),
      title: heading,
      posts: posts.map(post => ({
        address: postAddress(market, post),
        title: post.title,
        description: post.description,
      })),
      pages:
        pageCount < 2
          ? []
          : numbers.map(number => ({
              address: number === 1 ? visit.path : `${visit.path}?page=${number}`,
              number: String(number),
              name: say('ui_page', { page: number }),
            })),
      others: groupLinks(reader),
    }),
  });
};
