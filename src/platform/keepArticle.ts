/** The phone app begins with nothing to read. */
export const keepArticle = () => () => {};
