import type { PageList } from '@/navigation/router/pageList';

/** Bank accounts that people let us use or watch. */
export const pages: PageList = {};
