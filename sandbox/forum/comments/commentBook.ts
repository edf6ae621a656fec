/*
 * Keeps the comments of all posts in one list and fills it with invented ones when the service is
 * built. Adding or showing a comment recounts its post, so the post's number follows the approved
 * comments. A new comment can enter as pending; show then approves that same object and tells the
 * room of the post. Reading builds the tree of comments and answers afresh from the flat list.
 */
import type { NewComment, PostComment } from '@/features/forum/comments/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { postBook, type SandboxPost } from '../postBook';
import { answers, remarks } from './texts';

/** How many a post begins with: one discussion has many, one has none. */
function countFor({ group }: SandboxPost, place: number) {
  if (group !== 'discussion') return place % 4;
  // Place 0 gets 25 and place 1 gets 0, which ?? keeps because it isn't undefined. Place 2 gets 2
  // + 2 = 4, and later places stay between 2 and 7.
  return [25, 0][place] ?? 2 + (place % 6);
}

/** Who said what under each post. */
export const commentBook = service(sandbox => {
  const { clock, users, rooms } = sandbox;
  const posts = postBook(sandbox);
  const readers = users.all().filter(({ played }) => played);
  const all: PostComment[] = [];
  let lastId = 0;

  const ofPost = (postId: number) => all.filter(({ post_id }) => post_id === postId);
  // Counts anew instead of adding one, so a second call for the same comment changes nothing.
  const count = (postId: number) => {
    const post = posts.byId(postId);
    if (post) post.comments_count = ofPost(postId).filter(({ status }) => status === 'approved').length;
  };
  // The facts are spread last, so they can replace the status or the time set here.
  const add = ({ record: { username } }: SandboxUser, comment: NewComment, facts: Partial<PostComment> = {}) => {
    const written: PostComment = {
      ...comment,
      id: ++lastId,
      status: 'approved',
      author: { username },
      created_at_timestamp: clock.seconds(),
      children: [],
      ...facts,
    };
    all.push(written);
    count(comment.post_id);
    return written;
  };
  /** Everybody who reads the post sees it, or sees it as it is now. */
  const show = (comment: PostComment) => {
    comment.status = 'approved';
    count(comment.post_id);
    rooms.send(`post_comments_${comment.post_id}`, 'updated', { comment });
  };

  const reader = (place: number) => readers[place % readers.length];
  for (const group of new Set(posts.all().map(post => post.group)))
    for (const [place, post] of posts
      .all()
      .filter(one => one.group === group)
      .entries())
      for (let index = 0; index < countFor(post, place); index += 1) {
        // The steps of 3 and 1 make authors and answerers go round the readers differently.
        const [author, other] = [reader(post.id + index * 3), reader(post.id + index + 1)];
        if (!author || !other) continue;
        const since = clock.seconds() - post.published_at_timestamp;
        // Comment number index + 1 lies that many thirtieths into the post's age. Even the 25th
        // falls at 25/30, before the present.
        const at = post.published_at_timestamp + Math.floor((since * (index + 1)) / 30);
        const content = remarks[(post.id + index) % remarks.length] ?? '';
        const { id } = add(author, { post_id: post.id, content }, { created_at_timestamp: at });
        // Only indexes 1, 6, 11 and so on get an answer: 25 comments bring 5 more.
        if (index % 5 !== 1) continue;
        const answer = { post_id: post.id, parent_id: id, content: answers[post.id % answers.length] ?? '' };
        add(other, answer, { created_at_timestamp: at + 600 });
      }

  return {
    add,
    show,
    byId: (id: number) => all.find(comment => comment.id === id),
    remove(comment: PostComment) {
      // Needs the very object from the list, as a copy has no index there. Nothing is recounted,
      // which suits a pending comment: it was never in the number.
      all.splice(all.indexOf(comment), 1);
    },
    /** The newest first, each with the answers to it in their order; what we haven't read only for who wrote it. */
    seenBy(username: string | undefined, postId: number): PostComment[] {
      const seen = ofPost(postId).filter(({ status, author }) => status === 'approved' || author.username === username);
      return seen
        .filter(({ parent_id }) => !parent_id)
        .map(comment => ({ ...comment, children: seen.filter(({ parent_id }) => parent_id === comment.id) }))
        .sort((one, other) => other.created_at_timestamp - one.created_at_timestamp || other.id - one.id);
    },
    /** Somebody among the inhabitants who isn't this one. */
    someone: (place: number, except?: string) =>
      readers.filter(({ record }) => record.username !== except)[place % (readers.length - 1)],
  };
});
