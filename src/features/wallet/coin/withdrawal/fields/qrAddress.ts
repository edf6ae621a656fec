/** Takes a code like "bitcoin:bc1q…" apart: the payment scheme, and what it is about. */
export const getQrDataFromScanner = (text: string): [scheme: string, rest: string] => {
  const end = text.indexOf(':');
  return [text.slice(0, end), text.slice(end + 1)];
};

export function getCoinAddressFromQrCodeResult(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text.includes(':') ? getQrDataFromScanner(text)[1] : text;
}

/** The names that wallets have for the number beside an address. */
const TAG = /[?&](?:dt|tag|memo|memoid)=([\w-]+)/i;

/** "0x…@137" names the chain too. A code that asks for a token begins with the token's own address: who sends there loses it. */
const ETHEREUM = /^(?:pay-)?(0x\w+)(?:@\w+)?(\/transfer)?$/;

/** The address of a code, and its tag: without that the coins would be nobody's. An amount is left to the sender. */
export function readQrCode(text: string) {
  const [target = ''] = getCoinAddressFromQrCodeResult(text.trim()).split('?');
  const [, account = target, asksForToken] = ETHEREUM.exec(target) ?? [];
  const address = asksForToken ? (/[?&]address=(\w+)/.exec(text)?.[1] ?? '') : account;
  return { address, tag: TAG.exec(text)?.[1] ?? '' };
}
