/**
 * Exports an empty table, which adds no keys where it is spread.
 */
export const offers = {};
