import { isNativeApp } from '@/platform/target';

/** The level of a title that stands in a page. On phones the header above it is the first one. */
export const PAGE_HEADING = isNativeApp ? 2 : 1;
