/**
 * Holds no texts, so its type asks nothing of a translation.
 */
export const tradeRoom = {};
