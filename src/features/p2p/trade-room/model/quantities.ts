import { add, divide, formatCoinAmount, formatFiatAmount, getDisplayPairCurrency, subtract } from '@/core/amounts';
import { exactly, withPrecision } from '@/core/amounts/decimals';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import type { Amount } from '@/core/market/records';
import { amountToSend, getCoinMinDepositFromLayer } from '@/features/wallet/coin/networks';
import type { TradeRecord, TradeWithRole } from '../records';

const digitsOf = (coin: string) => COIN_CURRENCY_CONFIG.precision_digits?.[coin] ?? 8;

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

/** The seller's wallet has all that the trade takes: nothing has to be sent to it. */
export const holdsEnough = ({ seller_sending_coin_amount: needed }: TradeRecord, held: Amount) =>
  subtract(held, needed) >= 0;

/** The same once deposits have arrived, from which their fee is taken. */
export const holdsAfter = (trade: TradeRecord, sum: Amount) =>
  subtract(sum, getTradeDepositAmount(trade).amount ?? 0) >= 0;

/**
 * What a seller sends to the trade's address: what their wallet lacks, or all of it while nothing is known of that. A
 * deposit below the least one would be lost; what is too much stays in their wallet.
 */
export function coinToSend({ trade, coin_deposit_layer: network }: TradeWithRole, held: Amount = 0) {
  const { coin_currency: coin } = trade;
  const lacking = subtract(getTradeDepositAmount(trade).amount ?? 0, held);
  const isLeast = lacking < getCoinMinDepositFromLayer(coin, network);
  const amount = isLeast ? amountToSend(0, coin, network ?? undefined) : lacking;
  // Rounded up: with what the page shows the trade has to start.
  return { ...inCoins(exactly(withPrecision(amount, digitsOf(coin), { roundUp: true }))?.toFixed(), coin), isLeast };
}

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
  const lastDigit = 10 ** -digitsOf(coin_currency);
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
