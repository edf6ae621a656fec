interface Written {
  status: string;
  /** Some records name their author whole, others by the username alone. */
  author?: { username: string };
  username?: string;
}

/** What we haven't read yet is shown to who wrote it, and to nobody else. */
export const isShownTo =
  (reader: string | undefined) =>
  ({ status, author, username = author?.username }: Written) =>
    status === 'approved' || (status === 'pending' && Boolean(reader) && username === reader);
