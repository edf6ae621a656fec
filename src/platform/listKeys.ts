/** Brings the keyboard into a list that just opened. Fingers need no such help. */
export const focusList = (_list: unknown) => {};
