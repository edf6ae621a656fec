const MAIL = /\S+@\S+\.\w+/;
const PHONE = /(?:^|\D)(?:\+\d{1,3}[ .-]?|0)\d(?:[ .-]?\d){8}(?!\d)/;
const MESSENGER = /\b(?:zalo|telegram|t\.me|whats ?app|wa\.me|viber|wechat|messenger|facebook|fb\.com|skype)\b/i;

/**
 * Whether a text seems to lead the partner out of this chat, where nobody could help. Account numbers are longer or
 * shorter than phone numbers; what is mistaken for one can be sent all the same.
 */
export const hasContact = (text: string) => [MAIL, PHONE, MESSENGER].some(pattern => pattern.test(text));
