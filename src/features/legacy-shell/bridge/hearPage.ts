import type { ToShell } from '@/navigation/shell-bridge/messages';
import { isOwnOrigin } from '../core/addresses';
import { type FromPage, fromPage } from './actions';

/**
 * What a text of the open page asks for, as an action; nothing when the page is none of ours. Pages of payment partners
 * open here too, and a code or a sign-in token would be worth something to them.
 */
export function hearPage(text: string, from: string, ownDomains: string[]) {
  if (!isOwnOrigin(from, ownDomains)) return undefined;
  const [head = ''] = text.split(':', 1);
  const [name = ''] = head.split('*', 1);
  // A name that nobody here knows makes an action that nobody takes.
  return fromPage(name as ToShell)(text.slice(head.length + 1), head.includes('*') ? head : undefined);
}

/** What a message brings as JSON. */
export const recordOf = <Kind>({ payload }: FromPage) => JSON.parse(payload) as Partial<Kind>;
