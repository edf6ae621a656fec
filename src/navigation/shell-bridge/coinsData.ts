import { formatFiatAmount, formatNumber } from '@/core/amounts';
import type { SocketMessage } from '@/core/socket';
import { inPercent, translate } from '@/i18n';
import { send } from './send';

/** A coin with its market of today; what is not known yet is absent. */
interface Coin {
  coin: string;
  coinName?: string;
  /** In percent. */
  oneDayChange?: number;
  /** For which it can be bought. */
  price?: number;
  sellingPrice?: number;
}

let listCoins: () => Coin[] = () => [];
/** The market knows its coins; it stands above this layer. */
export const setCoinList = (list: typeof listCoins) => {
  listCoins = list;
};

const percent = (change: number) => `${change > 0 ? '+' : ''}${inPercent(formatNumber(change, { precision: 2 }))}`;
const orNull = <Value, Shown>(value: Value | undefined, show: (value: Value) => Shown) =>
  value === undefined ? null : show(value);

/** The phone app's list of coins follows the rates of the country's offers. */
export function sendCoinsData(message?: SocketMessage<{ currency?: string }>) {
  if (!message) return;
  const money = (amount: number) => formatFiatAmount(amount, message.currency ?? '');
  const same = <Value>(value: Value) => value;
  send('UPDATE_COINS_DATA', {
    topMarket: translate('top_market'),
    infoBid: translate('info_bid'),
    infoAsk: translate('info_ask'),
    coins: listCoins().map(({ coin, coinName, oneDayChange, price, sellingPrice }) => ({
      coin,
      coinName,
      oneDayChange: orNull(oneDayChange, same),
      formattedOneDayChange: orNull(oneDayChange, percent),
      buyingPrice: orNull(price, same),
      formattedBuyingPrice: orNull(price, money),
      sellingPrice: orNull(sellingPrice, same),
      formattedSellingPrice: orNull(sellingPrice, money),
    })),
  });
}
