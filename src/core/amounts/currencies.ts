import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '../env/globals';
import { goesByCode } from './spokenName';
import { toLowerCase, toUpperCase } from './strings';

/**
 * Three kinds of currency codes: coins ("btc"), fiat currencies ("VND") and fiat tokens, which are the exchange's own
 * tokens of a fiat currency ("vndk").
 */
type Code = string | null | undefined;

export const isCoinCurrency = (code: Code) => COIN_CURRENCY_CONFIG.coin_currencies.includes(toLowerCase(code));
export const isFiatCurrency = (code: Code) => !!SERVER_ENV.currencies?.includes(toUpperCase(code));
/** Only for codes that are in lower case already. */
export const isFiatTokenCurrency = (code: Code) => !!code && !!SERVER_ENV.fiat_tokens?.includes(code);
export const isFiatToken = (code: Code) => isFiatTokenCurrency(toLowerCase(code));
export const isFiatCurrencyType = (code: Code) => isFiatCurrency(code) || isFiatToken(code);

/** The current country's fiat token; an empty text when it has none. */
export const currentFiatToken = () => SERVER_ENV.fiat_token_name ?? '';
/** "vndk" → "VND"; any other code stays as it is. */
export const fiatTokenToCurrency = (token: string) =>
  Object.entries(SERVER_ENV.currency_to_fiat_token ?? {}).find(([, one]) => one === toLowerCase(token))?.[0] ?? token;
/** "VND" → "vndk"; nothing when the currency has no token. */
export const currencyToFiatToken = (currency: string): string | undefined =>
  SERVER_ENV.currency_to_fiat_token?.[toUpperCase(currency)];

/** The currency of a country; nothing for a country that the exchange does not know. */
export const countryCodeToCurrency = (country: Code) => SERVER_ENV.country_currencies?.[toLowerCase(country)];
export const getCountryCodeByFiatToken = (byCountry: Record<string, string>, currency: string) =>
  Object.keys(byCountry).find(country => byCountry[country] === currency);

/** What everyone else calls these coins. */
const knownAs: Record<string, string> = { luna: 'LUNC', luna2: 'LUNA' };

/** The code as users see it. */
export const displayCurrency = (code: Code) => knownAs[toLowerCase(code)] ?? toUpperCase(code);
export const getDisplayCurrency = displayCurrency;
/** "BTC/USDT" */
export const getDisplayPairCurrency = (a: Code, b: Code) => `${displayCurrency(a)}/${displayCurrency(b)}`;

/** "Bitcoin", "Tether (TRON)" when one of the coin's networks is named too, "VND" and "VNDK" for the country's money. */
export function displayCurrencyName(currency: Code, layer?: string) {
  const code = toLowerCase(currency);
  if (code === currentFiatToken()) return toUpperCase(code);
  if (isFiatCurrency(code)) return displayCurrency(code);
  const name = COIN_CURRENCY_CONFIG.coin_names[code] ?? displayCurrency(code);
  const hasLayer = layer && COIN_CURRENCY_CONFIG.coin_to_layers?.[code]?.includes(layer);
  return hasLayer ? `${name} (${layer.toUpperCase()})` : name;
}

/** What people call what they buy and sell: "Bitcoin", but "USDT". */
export const spokenCurrencyName = (currency: Code) =>
  (goesByCode(currency ?? '') ? displayCurrency : displayCurrencyName)(currency);

/** The icon for a currency without its own. */
export const DEFAULT_CURRENCY_ICON = 'fiat';
export const getCurrencyIcon = (code: Code) => toLowerCase(code);
