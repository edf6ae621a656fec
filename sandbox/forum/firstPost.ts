/*
 * Turns the address of a single post into a ready page: title, head and body. It finds the post's
 * id in the address, asks the exchange's own API for the post, and fills the template with it. The
 * result undefined means that this address isn't for a post or can't be served here, and the
 * caller then tries its next kind of page. A post that doesn't exist is a result of its own, with
 * status 404.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { headTags } from '@/features/forum/post/head/headTags';
import type { WholePost } from '@/features/forum/posts/records';
import { readMarket } from '@/navigation/router/market';
import { postRobots } from '@/navigation/website/head/postRobots';
import { readArticle } from '@/ui/shared/article/readArticle';
import { readerOf } from '../company/readerOf';
import { inLanguage, said } from '../core/languages';
import type { FirstView } from '../core/pages';
import { fillTemplate } from '../core/template';
import { postAddress } from './postAddress';
import { writeHead, writeHtml } from './writeHtml';

/**
 * The post that an address names, written into the page: it can be read before the app's code is there, and by search
 * engines that run none. What an author wrote passes through the same gate as in the app.
 */
export function firstPost(api: FastifyInstance) {
  return async (request: FastifyRequest, template: string): Promise<FirstView | undefined> => {
    const { rest } = readMarket(request.url);
    // Takes the number before the first hyphen, with or without "post/": both "/8002-a-title" and
    // "/post/8002-a-title" give "8002".
    const id = /^\/(?:post\/)?(\d+)-/.exec(rest)?.[1];
    const reader = id && (await readerOf(api, request));
    if (!reader) return;

    const { country, language, ask, serverEnv, site } = reader;
    const answer = await ask(`/api/v1/posts/${id}`);
    if (answer.statusCode === 404) return { status: 404, body: '' }; // the app says so in words
    if (answer.statusCode !== 200) return;

    const post = answer.json<WholePost>();
    const isForeign = serverEnv.locale !== serverEnv.native_locale;
    // The timestamp is in seconds, while Date counts milliseconds.
    const publishedAt = new Date(post.published_at_timestamp * 1000);
    const body = fillTemplate(template, {
      language,
      forum: said('Forum', 'Diễn đàn'),
      homeAddress: `/home/${country}`,
      forumAddress: `/forum/${country}`,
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
    // Only the parts that are text are kept; other kinds are left out of the first page.
    const text = readArticle(post.content, '').flatMap(part => (part.kind === 'text' ? part.nodes : []));
    // The content goes in after the language was chosen, so that step doesn't touch the author's
    // words. It is inserted by a function because a plain string would have signs like "$&"
    // replaced.
    return {
      title: post.title,
      head: writeHead(
        headTags(post, { address: site + postAddress(country, post), site, country, isForeign }),
        site + postAddress(country, post),
        postRobots(post),
      ),
      body: inLanguage(body, language).replace('<!--content-->', () => writeHtml(text)),
    };
  };
}
