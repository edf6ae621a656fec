import type { MenuItem } from '../../menus/records';

/** A list without the pages that stand beside it already: whoever finds a page in two places looks for the difference. */
export const exceptFor = (pages: string[], { items = [], ...list }: MenuItem): MenuItem => ({
  ...list,
  items: items.filter(({ sref }) => typeof sref !== 'string' || !pages.includes(sref)),
});
