import type { PageHead } from './pageHeadRecord';

/** The phone app has no head. */
export const setPageHead = (_head: PageHead): void => {};
export const describePage = (_text: string): void => {};
