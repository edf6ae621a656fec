/**
 * "/btc/vn/offers/12-buy-btc": the area of the exchange, the market, then the page. Links also come without the market
 * or without both, and with the language behind the market ("vn-en").
 */
export const area = /^\/([\w-]+)(?:\/([a-z]{2})(?:-([a-z]{2}))?)?(?=[/?]|$)/;

/** Market and language that an address asks for. Answers before the server environment is there, which needs them. */
export function readMarket(address: string) {
  const [, , country, locale] = area.exec(address) ?? [];
  return { country, locale };
}
