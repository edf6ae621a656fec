/*
 * Turns the address of a single post into a page in two steps. First the id is read from the
 * address and the post is asked for; then the returned function fills the template, writes the
 * article into it and adds the head tags. An address of another form gives nothing, and a post
 * that the exchange does not give becomes a 404.
 */
import { localeOfDates } from '@/core/dates/localeOfDates';
import { headTags } from '@/features/forum/post/head/headTags';
import { isByOperator } from '@/features/forum/posts/isByOperator';
import type { WholePost } from '@/features/forum/posts/records';
import { lastingAddress } from '@/navigation/router/lastingAddress';
import { readArticle } from '@/ui/shared/article/readArticle';
import type { First } from '../records';
import { fillTemplate } from '../template';
import { writeHtml } from '../writeHtml';
import { frameOf } from './frameOf';
import { postAddress } from './postAddress';

/**
 * The post that an address names, written into the page: it can be read before the app's code is there, and by search
 * engines that run none. What an author wrote passes through the same gate as in the app.
 */
export const firstPost: First = async visit => {
  // Both /8001-a and /post/8001-a give 8001. The dash is required, so /8001 alone names no post.
  const id = /^\/(?:post\/)?(\d+)-/.exec(visit.rest)?.[1];
  const reader = id && visit.country ? await visit.reader() : undefined;
  if (!reader) return;

  const { country, market, language, ask, site, say } = reader;
  const post = await ask<WholePost>(`/api/v1/posts/${id}`);
  if (!post) return () => ({ status: 404, body: '' });

  return templateOf => {
    const publishedAt = new Date(post.published_at_timestamp * 1000);
    const body = fillTemplate(templateOf('firstPost'), {
      ...frameOf(reader),
      title: post.title,
      facts: [
        {
          author: `${say('posted_by')} ${post.author_name || 'Vantorix'}`,
          publishedAt: publishedAt.toISOString(),
          date: publishedAt.toLocaleDateString(localeOfDates(language), { dateStyle: 'long', timeZone: 'UTC' }),
        },
      ],
      covers: post.cover_image_url ? [{ address: post.cover_image_url }] : [],
      others: post.related_posts
        .slice(0, 4)
        .map(other => ({ title: other.title, address: postAddress(market, other) })),
    });
    // Parts of other kinds than text are left out of the written page.
    const text = readArticle(post.content, '', !isByOperator(post)).flatMap(part =>
      part.kind === 'text' ? part.nodes : [],
    );
    const address = site + lastingAddress(postAddress(country, post), language);
    return {
      title: post.title,
      tags: headTags(post, { address, site, market: lastingAddress('/btc', language) }),
      params: { canonical: post.slug },
      body: body.replace('<!--content-->', () => writeHtml(text)),
    };
  };
};
