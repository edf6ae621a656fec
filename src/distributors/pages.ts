import type { PageList } from '@/navigation/router/pageList';

/** The network of distributors, and what they learn. */
export const pages: PageList = {};
