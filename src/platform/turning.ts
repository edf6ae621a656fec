/** What pages that are read from right to left do to each of their elements. `rightToLeft.web.ts` sets it. */
export const turning: { turn?(piece: object, element: string): void } = {};
