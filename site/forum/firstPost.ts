import { headTags } from '@/features/forum/post/head/headTags';
import { isByOperator } from '@/features/forum/posts/isByOperator';
import type { WholePost } from '@/features/forum/posts/records';
import { postRobots } from '@/navigation/website/head/postRobots';
import { readArticle } from '@/ui/shared/article/readArticle';
import type { First } from '../records';
import { fillTemplate } from '../template';
import { writeHead, writeHtml } from '../writeHtml';
import { frameOf } from './frameOf';
import { postAddress } from './postAddress';

/**
 * The post that an address names, written into the page: it can be read before the app's code is there, and by search
 * engines that run none. What an author wrote passes through the same gate as in the app.
 */
export const firstPost: First = async visit => {
  const id = /^\/(?:post\/)?(\d+)-/.exec(visit.rest)?.[1];
  const reader = id && visit.country ? await visit.reader() : undefined;
  if (!reader) return;

  const { country, language, ask, serverEnv, site, said } = reader;
  const post = await ask<WholePost>(`/api/v1/posts/${id}`);
  if (!post) return () => ({ status: 404, body: '' }); // the app says so in words

  return templateOf => {
    const isForeign = serverEnv.locale !== serverEnv.native_locale;
    const publishedAt = new Date(post.published_at_timestamp * 1000);
    const address = site + postAddress(country, post);
    const body = fillTemplate(templateOf('firstPost'), {
      ...frameOf(reader),
      title: post.title,
      facts: [
        {
          author: said(`By ${post.author_name || 'Vantorix'}`, `Tác giả: ${post.author_name || 'Vantorix'}`),
          publishedAt: publishedAt.toISOString(),
          date: publishedAt.toLocaleDateString(language, { dateStyle: 'long', timeZone: 'UTC' }),
        },
      ],
      covers: post.cover_image_url ? [{ address: post.cover_image_url }] : [],
      others: post.related_posts
        .slice(0, 4)
        .map(other => ({ title: other.title, address: postAddress(country, other) })),
    });
    const text = readArticle(post.content, '', !isByOperator(post)).flatMap(part =>
      part.kind === 'text' ? part.nodes : [],
    );
    return {
      title: post.title,
      head: writeHead(headTags(post, { address, site, country, isForeign }), address, postRobots(post)),
      body: body.replace('<!--content-->', () => writeHtml(text)),
    };
  };
};
