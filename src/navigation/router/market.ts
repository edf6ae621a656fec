import { languageOf } from '@/i18n/languageOf';

/**
 * "/btc/vn/offers/12-buy-btc": the area of the exchange, the market, then the page. Links also come without the market
 * or without both, and with the language behind the market ("vn-en").
 */
export const area = /^\/([\w-]+)(?:\/([a-z]{2})(?:-(zh-[\w-]+|[a-z]{2}))?)?(?=[/?]|$)/;

/**
 * Area, market and language that an address asks for. Answers before the server environment is there, which needs them.
 * `rest` is the page behind them; nothing for the front door.
 */
export function readMarket(address: string) {
  const [all = '', mode, country, locale] = area.exec(address) ?? [];
  return {
    mode,
    country,
    locale: locale && languageOf(locale),
    rest: address
      .slice(all.length)
      .replace(/[?#].*/, '')
      .replace(/\/$/, ''),
  };
}
