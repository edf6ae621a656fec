/**
 * An empty table: it adds no keys to `first`.
 */
export const navigation = {};
