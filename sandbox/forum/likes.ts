/*
 * Remembers which user likes which post and keeps the number on the post in step. The set of pairs
 * answers whether somebody likes a post, while the number is stored on the post itself. Liking and
 * unliking change the number only when the pair really changes, so repeated requests do no harm. A
 * timer adds likes from invented readers, which raise the number but leave no pair.
 */
import type { PostInteraction, PostLikeRecord } from '@/features/forum/likes/records';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { postBook } from './postBook';

interface ById {
  Params: { id: string };
}

/** Who likes which post. Now and then a reader likes a discussion. */
export const postLikes: SandboxFeature = sandbox => {
  const { api, clock, random } = sandbox;
  const book = postBook(sandbox);
  /** "user:post" */
  const likes = new Set<string>();

  const postOf = (id: string) => {
    const post = book.byId(Number(id));
    if (!post) missing("This post doesn't exist.", 'Bài viết này không tồn tại.');
    return post;
  };

  api.get<{ Querystring: { 'post_ids[]'?: string | string[] } }>('/api/v1/post_likes', async request => {
    const { id } = signedIn(request);
    // The query gives one id as a string, several as an array and none as undefined; flattening
    // makes a list of each.
    const asked = [request.query['post_ids[]'] ?? []].flat();
    const post_likes: PostLikeRecord[] = asked
      .filter(post => likes.has(`${id}:${post}`))
      .map(post => ({ post_id: Number(post) }));
    return { post_likes };
  });
  api.get<ById>('/api/v1/posts/:id(^\\d+$)/interaction', async (request): Promise<PostInteraction> => {
    const post = postOf(request.params.id);
    const liked_by_current_user = likes.has(`${signedIn(request).id}:${post.id}`);
    return { liked_by_current_user, likes_count: post.likes_count };
  });
  api.post<ById>('/api/v1/posts/:id(^\\d+$)/like', async request => {
    const post = postOf(request.params.id);
    const like = `${signedIn(request).id}:${post.id}`;
    // Has to be asked before the pair is added, or a first like would look like a repeated one.
    if (!likes.has(like)) post.likes_count++;
    likes.add(like);
    return true;
  });
  api.post<ById>('/api/v1/posts/:id(^\\d+$)/unlike', async request => {
    const post = postOf(request.params.id);
    // Deleting returns true only if the pair was there, so a second unlike doesn't lower the
    // number again.
    if (likes.delete(`${signedIn(request).id}:${post.id}`)) post.likes_count--;
    return true;
  });

  clock.every(60_000, () => {
    const discussions = book.in().filter(({ group }) => group === 'discussion');
    if (discussions.length > 0) random.pick(discussions).likes_count++;
  });
};
