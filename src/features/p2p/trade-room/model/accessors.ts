import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n/translate';
import { hasArrived, isUncertain, unmatchedPayments } from '../now/situation';
import type { TradeRecord, TradeWithRole } from '../records';
import { getTradeQuantityReceive, getTradeQuantitySend, getTradeTdsDeduction, type TradeQuantity } from './quantities';
import { getTradeStatusText, getTradeStatusType } from './status';
import { BUYER_COLOR, getTradeTitle, getTradeTypeCurrencies, getTradeTypeText, SELLER_COLOR } from './titles';
import {
  displayedFor,
  isFiatTokenWithdrawer,
  isTradeBuyer,
  isTradeFiatTokenCurrency,
  isTradeMaker,
  isTradeTaker,
} from './viewer';

/** The same rules for a component that holds a trade with its reader's role. */

const displayed = (one: TradeWithRole, quantity: TradeQuantity) => ({
  ...quantity,
  displayedCurrency: displayedFor(one, quantity.currency),
});
const tradeOf = ({ trade }: TradeWithRole): Partial<TradeRecord> => trade ?? {};

export const useTradeTitle = (one: TradeWithRole, isSecondVersion = false) => ({
  title: getTradeTitle(one, isSecondVersion),
});

export function useTradeType(one: TradeWithRole) {
  const { fiat_currency, coin_currency } = one.trade;
  const viewer = [isTradeBuyer(one), isTradeTaker(one), isTradeFiatTokenCurrency(one)] as const;
  return {
    text: getTradeTypeText(...viewer),
    ...getTradeTypeCurrencies(...viewer, fiat_currency, coin_currency),
    color: isTradeBuyer(one) ? BUYER_COLOR : SELLER_COLOR,
  } as const;
}

/** Where a trade stands, also by what the seller's bank has reported. */
export function tradeStatusText(one: TradeWithRole) {
  if (one.trade && !isFiatTokenWithdrawer(one)) {
    // A bank can report the money before the buyer says a word: then nobody may read that they did …
    const isReported = hasArrived(one) || unmatchedPayments(one).length > 0;
    if (one.trade.status === 'paid' && isReported) return translate('statusPaid');
    // … nor that it is still to be sent.
    if (isUncertain(one)) return translate('payment');
  }
  return getTradeStatusText(isTradeBuyer(one), isFiatTokenWithdrawer(one), tradeOf(one));
}

export const useTradeStatus = (one: TradeWithRole) => ({
  type: getTradeStatusType(one.trade?.status),
  text: tradeStatusText(one),
});

export const useTradeQuantitySend = (one: TradeWithRole) =>
  displayed(
    one,
    getTradeQuantitySend(isTradeBuyer(one), isTradeMaker(one), isTradeFiatTokenCurrency(one), tradeOf(one)),
  );
export const useTradeQuantityReceive = (one: TradeWithRole) =>
  displayed(one, getTradeQuantityReceive(isTradeBuyer(one), tradeOf(one)));
export const useTradeTdsDeduction = (one: TradeWithRole) =>
  displayed(one, getTradeTdsDeduction(isTradeTaker(one), tradeOf(one)));

/** Whether somebody who deposits money through this trade sees what it costs. */
export function useTradeShouldShowDepositFee(one: TradeWithRole) {
  const isApplied = useServerEnv('apply_fiat_deposit_fee', false);
  const isTested = useCurrentUser()?.testing_features?.apply_deposit_fee;
  const countries = useServerEnv('show_deposit_fee_countries', [] as string[]);
  const country = one.trade?.offer_data?.country_code?.toLowerCase() ?? '';
  return (
    Boolean(isApplied || isTested) &&
    countries.some(code => code.toLowerCase() === country) &&
    isTradeFiatTokenCurrency(one) &&
    one.trade?.taker_side === 'buy'
  );
}
