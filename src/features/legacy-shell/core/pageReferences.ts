import { getSrefPayload } from '@/core/location/stateReference';
import type { MenuItem } from '@/navigation/menus/records';
import type { ShellMenuItem, StateReference } from './records';

/** One text for a page and its parameters. */
export const wholeReference = ({ sref, srefPayload }: Pick<MenuItem, 'sref' | 'srefPayload'>) =>
  typeof sref === 'string' && srefPayload && !sref.includes('(') ? `${sref}(${JSON.stringify(srefPayload)})` : sref;

/** An entry of the page's menu as the shell's side menu takes it. */
export const normalizeMenuItem = ({ items, text, ...item }: MenuItem): ShellMenuItem => ({
  ...item,
  sref: wholeReference(item),
  text: typeof text === 'string' ? text : undefined,
  ...(items && { items: items.map(normalizeMenuItem) }),
});

const parsed = (reference: StateReference) => {
  const { type, payload } = getSrefPayload(reference);
  return JSON.stringify([type, Object.entries(payload).sort()]);
};

/** Whether both name the same page: some write blanks between the parameters, others none. */
export const isSamePage = (one: ShellMenuItem['sref'] | null, other: ShellMenuItem['sref'] | null) =>
  typeof one === 'string' && typeof other === 'string' && parsed(one) === parsed(other);
