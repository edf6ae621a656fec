/** The phone's screens look after their place themselves. */
export const pageScroll = { now: () => 0, goTo: (_place: number) => {} };
