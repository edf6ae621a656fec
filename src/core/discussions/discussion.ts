interface Answerable<Entry> {
  id: number;
  /** The entry that it answers; empty for one that answers the subject itself. */
  parent_id?: number | null;
  /** One level of answers. */
  children?: Entry[];
}

/** An entry as it is held: its answers can be found by their id. */
export type Held<Entry> = Omit<Entry, 'children'> & {
  children: { replies: Record<string, Entry>; replyIds: number[] };
};

export interface Discussion<Entry> {
  entries: Record<string, Held<Entry>>;
  /** In the order in which they are read. */
  ids: number[];
}

const hold = <Entry extends Answerable<Entry>>(entry: Entry): Held<Entry> => ({
  ...entry,
  children: {
    replies: Object.fromEntries((entry.children ?? []).map(reply => [reply.id, reply])),
    replyIds: (entry.children ?? []).map(({ id }) => id),
  },
});

/** Each once, where it stood first. */
const once = (ids: number[]) => [...new Set(ids)];

export const addPage = <Entry extends Answerable<Entry>>(
  { entries, ids }: Discussion<Entry>,
  page: Entry[],
): Discussion<Entry> => ({
  entries: { ...entries, ...Object.fromEntries(page.map(entry => [entry.id, hold(entry)])) },
  ids: once([...ids, ...page.map(({ id }) => id)]),
});

/** What the reader has just written stands on top, also when the news of it came first. */
export function insertOwn<Entry extends Answerable<Entry>>(
  discussion: Discussion<Entry>,
  entry: Entry,
): Discussion<Entry> {
  if (entry.parent_id) return answer(discussion, entry, ids => once([entry.id, ...ids]));
  return {
    entries: { ...discussion.entries, [entry.id]: discussion.entries[entry.id] ?? hold(entry) },
    ids: once([entry.id, ...discussion.ids]),
  };
}

/** What others write comes last: nothing moves under the reader's eyes. While pages are missing, it comes with them. */
export function update<Entry extends Answerable<Entry>>(
  discussion: Discussion<Entry>,
  entry: Entry,
  { isWhole }: { isWhole: boolean },
): Discussion<Entry> {
  if (entry.parent_id) return answer(discussion, entry, ids => once([...ids, entry.id]));
  const held = discussion.entries[entry.id];
  if (!held && !isWhole) return discussion;
  return {
    entries: { ...discussion.entries, [entry.id]: held ? { ...entry, children: held.children } : hold(entry) },
    ids: once([...discussion.ids, entry.id]),
  };
}

/** The entry or answer, as it is held. */
export const find = <Entry extends Answerable<Entry>>(
  { entries }: Discussion<Entry>,
  { id, parent_id }: Pick<Entry, 'id' | 'parent_id'>,
): Omit<Entry, 'children'> | undefined => (parent_id ? entries[parent_id]?.children.replies[id] : entries[id]);

function answer<Entry extends Answerable<Entry>>(
  discussion: Discussion<Entry>,
  reply: Entry,
  place: (ids: number[]) => number[],
): Discussion<Entry> {
  const parent = discussion.entries[String(reply.parent_id)];
  if (!parent) return discussion;
  const { replies, replyIds } = parent.children;
  const children = { replies: { ...replies, [reply.id]: reply }, replyIds: place(replyIds) };
  return { ...discussion, entries: { ...discussion.entries, [parent.id]: { ...parent, children } } };
}
