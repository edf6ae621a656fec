import type { PagingMeta } from '@/core/location/records';
import type { PostComment } from './records';

/** A comment as it is held: its answers can be found by their id. */
export interface HeldComment extends Omit<PostComment, 'children'> {
  children: { replies: Record<string, PostComment>; replyIds: number[] };
}

export interface Thread {
  comments: Record<string, HeldComment>;
  /** In the order in which they are read. */
  commentIds: number[];
  /** Of the last page that came. */
  meta: PagingMeta;
}

const hold = (comment: PostComment): HeldComment => ({
  ...comment,
  children: {
    replies: Object.fromEntries((comment.children ?? []).map(reply => [reply.id, reply])),
    replyIds: (comment.children ?? []).map(({ id }) => id),
  },
});

/** Each once, where it stood first. */
const once = (ids: number[]) => [...new Set(ids)];

export const addPage = ({ comments, commentIds }: Thread, page: PostComment[]) => ({
  comments: { ...comments, ...Object.fromEntries(page.map(comment => [comment.id, hold(comment)])) },
  commentIds: once([...commentIds, ...page.map(({ id }) => id)]),
});

/** What the reader has just written stands on top, also when the news of it came first. */
export function insertOwn(thread: Thread, comment: PostComment): Partial<Thread> {
  const { id, parent_id } = comment;
  if (parent_id) return answer(thread, comment, ids => once([id, ...ids]));
  return {
    comments: { ...thread.comments, [id]: hold(comment) },
    commentIds: once([id, ...thread.commentIds]),
  };
}

/** What others write comes last: nothing moves under the reader's eyes. */
export function update(thread: Thread, comment: PostComment): Partial<Thread> {
  const { id, parent_id } = comment;
  if (parent_id) return answer(thread, comment, ids => once([...ids, id]));
  const held = thread.comments[id];
  // It comes with a later page.
  if (!held && thread.meta.next_page) return {};
  return {
    comments: { ...thread.comments, [id]: held ? { ...comment, children: held.children } : hold(comment) },
    commentIds: once([...thread.commentIds, id]),
  };
}

function answer(thread: Thread, reply: PostComment, place: (ids: number[]) => number[]): Partial<Thread> {
  const parent = thread.comments[String(reply.parent_id)];
  if (!parent) return {};
  const { replies, replyIds } = parent.children;
  const children = { replies: { ...replies, [reply.id]: reply }, replyIds: place(replyIds) };
  return { comments: { ...thread.comments, [parent.id]: { ...parent, children } } };
}
