import type { RouteDefinition, StateParams } from '@/core/location/records';

/** Who may see what an address of this route opens. */
export function accessOf(route: RouteDefinition | undefined, params: StateParams) {
  const access = route?.data?.access;
  return typeof access === 'function' ? access(params) : access;
}

/** Whether a page of this access level is open to the reader. A level that is not known closes nothing. */
export function authorize({ accessLevel, isLoggedIn }: { accessLevel?: string; isLoggedIn: boolean }) {
  if (accessLevel === 'user') return isLoggedIn;
  if (accessLevel === 'anonymous') return !isLoggedIn;
  return true;
}

/** How a username looks, wherever an address holds one. */
export const USERNAME = '[a-z][a-z0-9_]+';
/** What a new one has to be: a name that cannot be mistaken for another one. */
export const usernameRegex = new RegExp(`^(?=.{3,20}$)${USERNAME}$`);

/**
 * One `@` with something on both sides and a dot behind it: only the mail that arrives proves an address. What is copied
 * along with one ("<linh@example.com>,") makes it another, to which nobody sends coins.
 */
export const emailRegex = /^(?!.*[\s,;:<>()"\\])[^@]+@[^@.]+(\.[^@.]+)+$/;
