import type { ReactNode } from 'react';

/** What a key stands for: a text, or a function of the params that gives a text or a rich element. */
// biome-ignore lint/suspicious/noExplicitAny: each entry names its own params
export type Entry = string | ((params: any) => ReactNode);
/** The params of an entry, ready to be shown: `({ coin, amount }: Values<'coin' | 'amount'>) => …`. */
export type Values<Name extends string> = Record<Name, string | number>;
/** The same for rich entries, whose params can be elements too. */
export type Nodes<Name extends string> = Record<Name, ReactNode>;

export type Table = Record<string, Entry>;

/** The same keys as in English, each with the same kind of entry and the same params. */
export type Translated<English> = {
  [Key in keyof English]: English[Key] extends string ? string : English[Key];
};

/** One language: the words that the first screen needs, and each other area, loaded with the pages that use it. */
export interface Language<Area extends string = string> {
  first: Table;
  later: Record<Area, () => Promise<Table>>;
}
