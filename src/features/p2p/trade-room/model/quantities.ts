import { add, divide, formatCoinAmount, formatFiatAmount, getDisplayPairCurrency, subtract } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import type { Amount } from '@/core/market/records';
import { amountToSend, getCoinMinDepositFromLayer } from '@/features/wallet/coin/networks';
import type { TradeRecord, TradeWithRole } from '../records';

/** An amount of a trade: as stored, and as it is shown. */
export interface TradeQuantity {
  amount?: Amount;
  currency: string;
  formattedAmount: string;
}

type Trade = Partial<TradeRecord>;

const inCoins = (amount: Amount | undefined, currency = ''): TradeQuantity => ({
  amount,
  currency,
  formattedAmount: formatCoinAmount(amount, currency),
});
const inMoney = (amount: Amount | undefined, currency = ''): TradeQuantity => ({
  amount,
  currency,
  formattedAmount: formatFiatAmount(amount, currency),
});

export function getTradeQuantitySend(isBuyer: boolean, isMaker: boolean, isFiatTokenCoin: boolean, trade: Trade) {
  if (isBuyer) return inMoney(trade.fiat_amount, trade.fiat_currency);
  const isWithdrawal = !isMaker && isFiatTokenCoin;
  return inCoins(isWithdrawal ? trade.coin_amount : trade.seller_sending_coin_amount, trade.coin_currency);
}

export const getTradeQuantityReceive = (isBuyer: boolean, trade: Trade) =>
  isBuyer
    ? inCoins(trade.buyer_receiving_coin_amount, trade.coin_currency)
    : inMoney(trade.fiat_amount, trade.fiat_currency);

/** What a seller sends who has not got the coin in the wallet. */
export const getTradeDepositAmount = (trade: Trade) =>
  inCoins(trade.seller_sending_coin_amount_with_deposit_fee ?? trade.seller_sending_coin_amount, trade.coin_currency);

/** The least that arrives, its fee included, where a trade is about less: a smaller deposit would be lost. */
export function leastToSend({ trade, coin_deposit_layer: network }: TradeWithRole): TradeQuantity | undefined {
  const least = getCoinMinDepositFromLayer(trade.coin_currency, network);
  return Number(getTradeDepositAmount(trade).amount) < least
    ? inCoins(exactly(amountToSend(0, trade.coin_currency, network ?? undefined))?.toFixed(), trade.coin_currency)
    : undefined;
}

/** What the seller sends to the trade's address. What is too much stays in their wallet. */
export const amountToSendFor = (one: TradeWithRole) => leastToSend(one) ?? getTradeDepositAmount(one.trade);

/** The tax that is withheld: from the taker's money, from the maker's coin. */
export const getTradeTdsDeduction = (isTaker: boolean, trade: Trade) =>
  isTaker
    ? inCoins(trade.tds_deduction_fiat_amount, trade.fiat_currency)
    : inCoins(trade.tds_deduction_coin_amount, trade.coin_currency);

const difference = (a: Amount = 0, b: Amount = 0) => Math.max(0, subtract(a, b));

/**
 * The price of one coin, as the two people agreed on it. The amount of coin is cut, so that dividing by it gives a price
 * that nobody has seen: the offer's own stands wherever the cut explains the difference.
 */
function agreedPrice({ fiat_amount = 0, coin_amount = 0, coin_currency = '', offer_data }: Trade) {
  const divided = divide(fiat_amount, coin_amount);
  const ofOffer = Number(offer_data?.price_per_coin);
  const lastDigit = 10 ** -(COIN_CURRENCY_CONFIG.precision_digits?.[coin_currency] ?? 8);
  const isCutOnly = Math.abs(ofOffer - divided) * Number(coin_amount) <= ofOffer * lastDigit;
  return isCutOnly ? ofOffer : divided;
}

export function getTradePrice(trade: Trade) {
  const { coin_currency, fiat_currency } = trade;
  const price = agreedPrice(trade);
  return {
    price,
    formattedPrice: formatFiatAmount(price, fiat_currency ?? '', { coinCurrency: coin_currency }),
    displayedPairCurrency: getDisplayPairCurrency(fiat_currency, coin_currency),
  };
}

/** What the exchange takes for a deposit into the money wallet. */
export const getTradeDepositFee = (trade: Trade) =>
  inCoins(
    difference(trade.seller_sending_coin_amount_with_deposit_fee, trade.seller_sending_coin_amount),
    trade.coin_currency,
  );
/** What is lost between the seller and the buyer, the tax aside. */
export const getTradeTransferFee = (trade: Trade) =>
  inCoins(
    difference(
      difference(trade.seller_sending_coin_amount, trade.buyer_receiving_coin_amount),
      trade.tds_deduction_coin_amount,
    ),
    trade.coin_currency,
  );
/** What somebody would receive without the tax: less the tax, it is what they do receive. */
export const getTradeBeforeTdsDeduction = (trade: Trade, isTaker = false) =>
  isTaker
    ? inMoney(add(trade.fiat_amount ?? 0, trade.tds_deduction_fiat_amount ?? 0), trade.fiat_currency)
    : inCoins(add(trade.buyer_receiving_coin_amount ?? 0, trade.tds_deduction_coin_amount ?? 0), trade.coin_currency);
