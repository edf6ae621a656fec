/** How far the website's page is scrolled, and how to bring it elsewhere. */
export const pageScroll = {
  now: () => window.scrollY,
  goTo(place: number) {
    window.scrollTo(0, place); // newer browsers answer with a promise, which is nobody's here
  },
};
