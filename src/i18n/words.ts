import type { first, later } from '@/words/en';

/** A part of the texts that is loaded with the pages that use it. */
export type Area = keyof typeof later;

type AreaWords = Awaited<ReturnType<(typeof later)[Area]>>;
type All<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer Every) => void
  ? Every
  : never;

/** Every English entry by its key. */
export type Words = typeof first & All<AreaWords>;

/** The params that a key's entry reads; what is left out is filled by the lookup. */
export type Params<Key extends string> = Key extends keyof Words
  ? Words[Key] extends (params: infer Named) => unknown
    ? Partial<Named>
    : object
  : object;

/** What a key gives: a text, or a rich element for entries with links and marked words. Unknown keys give themselves. */
export type Result<Key extends string> = Key extends keyof Words
  ? Words[Key] extends (params: never) => infer Given
    ? Given
    : string
  : string;

/** The keys that give a text and no rich element: what titles and labels can be made of. */
export type TextKey = {
  [Key in keyof Words]: Words[Key] extends string | ((params: never) => string) ? Key : never;
}[keyof Words];

/** Those that are there before any page: headers and tabs of the browser show them first. */
export type FirstTextKey = Extract<TextKey, keyof typeof first>;

/**
 * A key that the code names or builds has to have its words. Only what comes as any text, from a server for example, may
 * be without.
 */
export type Known<Key extends string> = Key extends keyof Words
  ? Key
  : Record<never, never> extends Record<Key, 1>
    ? Key
    : never;
