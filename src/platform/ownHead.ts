import type { HeadTag } from './ownHeadRecord';

/** The phone app has no head. */
export const setOwnHead = (_tags: HeadTag[]): void => {};
