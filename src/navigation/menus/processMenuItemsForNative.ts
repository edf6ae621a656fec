import type { MenuItem } from './records';

/** All that older shells know to draw. */
const shortList = ['login', 'home', 'dashboard', 'settings', 'logout'];

/** A page with its parameters as one text: root.<state>({"key":"value"}). */
const withReference = (item: MenuItem): MenuItem => ({
  ...item,
  ...(item.srefPayload && { sref: `${item.sref}(${JSON.stringify(item.srefPayload)})` }),
  ...(item.items && { items: item.items.map(withReference) }),
});

/** The menu as the shell around the website takes it. Newer shells find the whole of it in the last entry. */
export const processMenuItemsForNative = (items: MenuItem[]): MenuItem[] => [
  ...items.filter(({ name = '' }) => shortList.includes(name)).map(withReference),
  { consolidatedMenuItems: items, hide: true },
];
