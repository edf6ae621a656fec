import type { RouteAction } from '@/navigation';

/** This page belongs to no campaign. */
export const utmLogin = {
  heroBanner: { type: 'root.login', payload: { mode: 'quick-buy-sell' } },
  register: { type: 'root.login' },
} satisfies Record<string, RouteAction>;
