/** The API domains that the page itself names. A phone app has no page: what it has stored, no script of others reaches. */
export const pageDomains: string[] | undefined = undefined as string[] | undefined;
