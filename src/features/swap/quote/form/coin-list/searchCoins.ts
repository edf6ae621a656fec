import { getSpokenName } from '@/features/wallet/dashboard/wallets/rules';
import { matches } from '@/ui/base/menu/matches';

export interface CoinOption {
  /** Lower case. */
  currency: string;
  name: string;
  /** Of the sister product: it is bought there. */
  isMirvalo?: true;
}

export const generateCoinsToSwapOptions = (coins: string[]): CoinOption[] =>
  coins.map(currency => ({ currency, name: getSpokenName(currency) }));

/** The coins whose code or name has the words in it. */
export const searchCoinByCurrencyAndName = ({ coinList, keyword }: { coinList: CoinOption[]; keyword: string }) =>
  coinList.filter(({ currency, name }) => matches({ label: name, value: currency }, keyword));
