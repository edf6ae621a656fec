import { displayCurrencyName } from '@/core/amounts';

export interface CoinOption {
  /** Lower case. */
  currency: string;
  name: string;
}

export const generateCoinsToSwapOptions = (coins: string[]): CoinOption[] =>
  coins.map(currency => ({ currency, name: displayCurrencyName(currency) }));

/** The coins whose code or name has the words in it. */
export function searchCoinByCurrencyAndName({ coinList, keyword }: { coinList: CoinOption[]; keyword: string }) {
  const words = keyword.trim().toLowerCase();
  if (!words) return coinList;
  return coinList.filter(({ currency, name }) => [currency, name].some(text => text.toLowerCase().includes(words)));
}
