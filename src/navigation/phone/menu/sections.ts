import type { ReactNode } from 'react';
import { leadsSomewhere, type MenuItem } from '@/navigation/menus';

export interface Section {
  title?: ReactNode;
  balances?: MenuItem['balances'];
  items: MenuItem[];
}

/** These have a place of their own on the menu's screen, or a tab. */
const elsewhere = ['login', 'username', 'profile', 'home', 'logout', 'switch-locale', 'switch-country'];

/** The menu as the phone draws it: under each heading what belongs to it, without pages that do not exist. */
export function sectionsOf(menu: MenuItem[]): Section[] {
  const sections: Section[] = [{ items: [] }];
  for (const item of menu) {
    if (item.excludes?.includes('native') || elsewhere.includes(item.name ?? '')) continue;
    if (item.isCategory) sections.push({ title: item.text, balances: item.balances, items: item.items ?? [] });
    else sections.at(-1)?.items.push(item);
  }
  return sections
    .map(section => ({ ...section, items: section.items.filter(leadsSomewhere) }))
    .filter(({ items }) => items.length > 0);
}
