import { useServerEnv } from '@/core/env';

export const PROJECT = 'Nhà Chung';
export const TOKEN = 'NHC';

const pages = ['website', 'whitepaper', 'video', 'facebook', 'instagram', 'twitter'] as const;

/** Where the project itself speaks: its site, what it wrote, and its accounts elsewhere. */
export function useProjectLinks() {
  const site = useServerEnv<string>('token_sale_site', '');
  return Object.fromEntries(pages.map(page => [page, `${site}/${page}`])) as Record<(typeof pages)[number], string>;
}
