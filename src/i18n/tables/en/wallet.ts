/**
 * Holds no texts, so it contributes no keys of its own.
 */
export const wallet = {};
