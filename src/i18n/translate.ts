import type { ReactNode } from 'react';
import type { Entry } from './tables/table';

let table: Record<string, Entry> = {};

/** Makes these the texts of the app. */
export const setTable = (next: Record<string, Entry>) => {
  table = next;
};

/**
 * The text of a key in the current language. Keys also come from servers: one that no table knows is shown as it
 * stands.
 */
export function translate(key: string, params: object = {}): string {
  const entry = Object.hasOwn(table, key) ? table[key] : undefined;
  if (entry === undefined) return key;
  return (typeof entry === 'function' ? entry(params) : entry) as string;
}

/** The same for entries that hold links or marked words: their result is a child of a text, never joined into one. */
export const translateRich = (key: string, params: object = {}): ReactNode => translate(key, params);
