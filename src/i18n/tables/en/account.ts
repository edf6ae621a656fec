/**
 * An empty table: loading this area adds no texts.
 */
export const account = {};
