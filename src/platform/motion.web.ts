/** Whether things on the screen may move; people for whom that is too much switch it off in their device. */
export const isMotionWelcome = () => !window.matchMedia('(prefers-reduced-motion: reduce)').matches;
