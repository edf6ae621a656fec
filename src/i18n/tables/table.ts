import type { ReactNode } from 'react';

/** What a key stands for: a text, or a function of the params that gives a text or a rich element. */
// biome-ignore lint/suspicious/noExplicitAny: each entry names its own params
export type Entry = string | ((params: any) => ReactNode);

/** The same keys as in English, each with the same kind of entry and the same params. */
export type Translated<English> = {
  [Key in keyof English]: English[Key] extends string ? string : English[Key];
};
