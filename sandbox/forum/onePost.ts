import type { WholePost } from '@/features/forum/posts/records';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { listed, postBook } from './postBook';

/** A post with everything that its own page shows. */
export const onePost: SandboxFeature = sandbox => {
  const book = postBook(sandbox);

  sandbox.api.get<{ Params: { id: string } }>(
    '/api/v1/posts/:id(^\\d+$)',
    async ({ params, protocol, host }): Promise<WholePost> => {
      const post = book.byId(Number(params.id));
      if (!post) missing("This post doesn't exist.", 'Bài viết này không tồn tại.');
      const domain = `${protocol}://${host}`;
      const target = post.movedTo && book.byId(post.movedTo);
      const inGroup = book.in(post.country).filter(({ group }) => group === post.group);
      const at = inGroup.findIndex(({ id }) => id === post.id);
      // The next older ones: whoever reads on comes to every post of the group, and so do search engines.
      const others = [...inGroup.slice(at + 1), ...inGroup.slice(0, Math.max(at, 0))];
      const json_ld = {
        '@context': 'https://schema.org',
        '@type': 'NewsArticle',
        headline: post.title,
        description: post.description,
        // An uploaded picture has its whole address.
        image: [post.cover_image_url.startsWith('/') ? domain + post.cover_image_url : post.cover_image_url],
        datePublished: new Date(post.published_at_timestamp * 1000).toISOString(),
        author: [{ '@type': 'Organization', name: post.author_name }],
      };
      return {
        ...listed(post),
        // Frames of our own sites need their whole address.
        content: post.content.replaceAll("data-url='/", `data-url='${domain}/`),
        category_name: post.category_name,
        json_ld: JSON.stringify(json_ld),
        redirect_post_url: target ? `${domain}/forum/${post.country ?? 'vn'}/${target.id}-${target.slug}` : '',
        related_posts: others.slice(0, 5).map(listed),
      };
    },
  );
};
