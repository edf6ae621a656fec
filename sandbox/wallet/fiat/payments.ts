import { missing } from '../../core/refuse';
import type { SandboxUser } from '../../core/users';

/** The users' payments of one kind. Nobody finds those of others. */
export function payments<One extends { owner: SandboxUser; record: { id: number } }>(notFound: string) {
  const list: One[] = [];
  return {
    list,
    /** Newest first. */
    all: () => [...list].reverse(),
    of: (user: SandboxUser) => list.filter(({ owner }) => owner === user).reverse(),
    own(user: SandboxUser, id: unknown) {
      const found = list.find(({ owner, record }) => owner === user && record.id === Number(id));
      if (!found) missing(notFound);
      return found;
    },
  };
}
