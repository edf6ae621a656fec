let reduced: MediaQueryList | undefined;

/**
 * Whether things on the screen may move; people for whom that is too much switch it off in their device. Asked with every
 * drawing: the browser is asked once, and keeps the answer up to date.
 */
export const isMotionWelcome = () => {
  reduced ??= window.matchMedia('(prefers-reduced-motion: reduce)');
  return !reduced.matches;
};
