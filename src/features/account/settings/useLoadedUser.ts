import { useCurrentUser } from '@/core/session';

/**
 * The user as the servers know them. At first there is only what the last visit kept, and that lacks most settings: until
 * then there is none, or a switch would show what nobody said.
 */
export function useLoadedUser() {
  const user = useCurrentUser();
  return user?.email === undefined ? undefined : user;
}
