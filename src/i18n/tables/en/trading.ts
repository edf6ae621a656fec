/**
 * An empty table: it adds no keys for translations to match.
 */
export const trading = {};
