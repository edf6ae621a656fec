import type { PageList } from '@/navigation/router/pageList';

/** Shops that take coins, and those who pay there. */
export const pages: PageList = {};
