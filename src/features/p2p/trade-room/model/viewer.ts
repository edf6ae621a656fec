import { displayCurrency, fiatTokenToCurrency, isFiatToken } from '@/core/amounts/currencies';
import { isCoinRestricted, isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import type { TradeWithRole } from '../records';

/** Who is reading a trade. */

export const isTradeBuyer = ({ role }: TradeWithRole) => role === 'buyer';
export const isTradeSeller = ({ role }: TradeWithRole) => role === 'seller';
/** Took the offer of somebody else; the maker wrote it. */
export const isTradeTaker = ({ role, trade }: TradeWithRole) =>
  role === (trade?.taker_side === 'buy' ? 'buyer' : 'seller');
export const isTradeMaker = (tradeWithRole: TradeWithRole) => !isTradeTaker(tradeWithRole);
/** Money of the exchange's own wallet is traded, no coin. */
export const isTradeFiatTokenCurrency = ({ trade }: TradeWithRole) => isFiatToken(trade?.coin_currency);
/**
 * The code by which this person knows a currency of the trade: whoever deposits or withdraws finds "VND" in their wallet,
 * an agent deals in its token.
 */
export const displayedFor = (one: TradeWithRole, code = '') =>
  displayCurrency(
    isTradeTaker(one) || (isTradeSeller(one) && one.fiat_token_withdrawal) ? fiatTokenToCurrency(code) : code,
  );

/** Sells money that their wallet lacks. No chain carries it: it comes from their bank. */
export const lacksMoneyToSell = (one: TradeWithRole) =>
  isTradeSeller(one) && one.trade.status === 'awaiting' && isTradeFiatTokenCurrency(one);

/** The wallet of whoever reads this lacks money for the trade: to sell it, or to pay with. */
export const lacksMoney = (one: TradeWithRole) =>
  lacksMoneyToSell(one) || (isTradeBuyer(one) && one.trade.status === 'awaiting_fiat');

/** Whoever reads this still has to deposit money or their coin, and none comes in now: nobody is told to send it. */
export const isDepositClosed = (one: TradeWithRole) =>
  lacksMoney(one)
    ? !isOpenForDeposit(one.trade.fiat_currency)
    : isTradeSeller(one) &&
      one.trade.status === 'awaiting' &&
      isCoinRestricted(one.trade.coin_currency, 'deposit', one.coin_deposit_layer);

/** Takes money out of the wallet: to this person the trade is a withdrawal. */
export const isFiatTokenWithdrawer = (tradeWithRole: TradeWithRole) =>
  isTradeTaker(tradeWithRole) && isTradeSeller(tradeWithRole) && isTradeFiatTokenCurrency(tradeWithRole);
