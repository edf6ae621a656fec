/** Phones have no ids: there the screen's own `useScrollView` is scrolled. */
export const scrollToId = (_id: string) => {};
