/** One thing that a page says about itself beside its title: a `meta` tag, or a record for search engines. */
export type HeadTag = { meta: 'name' | 'property' | 'http-equiv'; name: string; content: string } | { jsonLd: object };

/** A record as it may stand in a page: no "</script>" in it ends its place. */
export const jsonLdText = (record: object) => JSON.stringify(record).replace(/</g, '\\u003c');
