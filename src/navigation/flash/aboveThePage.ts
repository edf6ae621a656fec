import type { ReactNode } from 'react';

/**
 * What stands above the pages beside the notices, and the question that may come over all of them. It comes from a floor
 * above this one, or later than the first screen, and is hung up here.
 */
export const aboveThePage: { alerts?: ReactNode; question?: ReactNode; title?: ReactNode } = {};
