/** What a trade's record means: phases, words, amounts and deadlines, for each of its two people. */
export * from './accessors';
export * from './deadlines';
export * from './phase';
export * from './quantities';
export * from './status';
export * from './titles';
export * from './viewer';
