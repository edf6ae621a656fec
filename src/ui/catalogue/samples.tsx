/**
 * Supplies fixed filler words, where the long text begins with the short one and `getContent`
 * returns the long one whatever its key.
 */
const SENTENCE = 'The seller locks the coin before you pay';
const PARAGRAPH = `${SENTENCE}. It is released to your wallet as soon as the payment has arrived. If anything goes wrong on the way, open the chat of the trade: somebody answers within minutes, day and night.`;

/** Words to try a component with. */
export const getLorem = (isLong = false) => (isLong ? PARAGRAPH : SENTENCE);

export const getContent = (_key: 'message') => ({ content: PARAGRAPH });
