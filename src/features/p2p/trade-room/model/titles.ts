import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n/translate';
import { withColon } from '@/i18n/withColon';
import type { TradeWithRole } from '../records';
import { getTradePhaseByTradeStatus, hasInvalidRecipient, titleForPickingStatus } from './status';
import { displayedFor, isFiatTokenWithdrawer, isTradeBuyer, isTradeFiatTokenCurrency } from './viewer';

/** The kit's names for the colours of the two sides. */
export const BUYER_COLOR = 'positive';
export const SELLER_COLOR = 'negative';

/** What this person does, in a word. */
export function getTradeTypeText(isBuyer: boolean, isTaker: boolean, isFiatTokenCoin: boolean) {
  const isWallet = isTaker && isFiatTokenCoin;
  if (isBuyer) return translate(isWallet ? 'deposit' : 'buy');
  return translate(isWallet ? 'withdraw' : 'sell');
}

type TradeTypeCurrencies =
  | { currency: string; fromCurrency?: undefined; toCurrency?: undefined }
  | { currency?: undefined; fromCurrency: string; toCurrency: string };

/** Money goes into the wallet or out of it; somebody who does that for others changes one kind into the other. */
export function getTradeTypeCurrencies(
  isBuyer: boolean,
  isTaker: boolean,
  isFiatTokenCoin: boolean,
  fiatCurrency: string,
  coinCurrency: string,
): TradeTypeCurrencies {
  if (!isFiatTokenCoin) return { currency: coinCurrency };
  if (isTaker) return { currency: fiatCurrency };
  return isBuyer
    ? { fromCurrency: fiatCurrency, toCurrency: coinCurrency }
    : { fromCurrency: coinCurrency, toCurrency: fiatCurrency };
}

const coinOf = (one: TradeWithRole) => displayedFor(one, one.trade?.coin_currency);

const isDeposit = (one: TradeWithRole) =>
  isTradeBuyer(one) && isTradeFiatTokenCurrency(one) && one.trade?.taker_side === 'buy';

function releasedTitle(one: TradeWithRole) {
  const coin = coinOf(one);
  if (isTradeBuyer(one))
    return translate(isDeposit(one) ? 'trade_deposit_fiat_token_released_title' : 'trade_buy_coin_released_title', {
      coin,
    });
  return translate(
    isFiatTokenWithdrawer(one) ? 'trade_sell_fiat_token_released_title' : 'trade_sell_coin_released_title',
    { coin },
  );
}

function unpaidTitle(one: TradeWithRole) {
  if (isTradeBuyer(one)) return translate(isTradeFiatTokenCurrency(one) ? 'money_transfer' : 'payment');
  return translate(isFiatTokenWithdrawer(one) ? 'trade_seller_unpaid_fiat_token' : 'trade_seller_unpaid');
}

/** The title of the trade's screen. */
export function getTradeTitle(one: TradeWithRole, isSecondVersion = false): string {
  const { status } = one.trade ?? {};
  const picking = titleForPickingStatus(one.trade ?? {}, isTradeBuyer(one));
  if (picking) return picking;
  switch (status) {
    case 'paid':
      return translate('processing');
    case 'unpaid':
    case 'picked':
      return unpaidTitle(one);
    case 'cancelled':
      return translate('trade_cancelled_title');
    case 'cancelled_automatically':
      // Mostly it was the time; but whoever gave an account that doesn't exist would only give it again.
      return translate(
        hasInvalidRecipient(one.trade) ? 'trade_cancelled_title' : 'trade_cancelled_automatically_title',
      );
    case 'disputed':
      return translate('trade_disputed_title');
    case 'released':
      return isSecondVersion ? translate('fiat_deposit_step_complete_title') : releasedTitle(one);
    default:
      return '';
  }
}

/** The money of a withdrawal still looks for its way, though this trade of it has ended. Its buyer has no part in that. */
const withdrawalGoesOn = ({ role, fiat_token_withdrawal }: TradeWithRole) =>
  role === 'seller' && fiat_token_withdrawal?.status === 'awaiting';

/** The head of a trade that has ended, or has not yet. */
export function getTradeHeaderContent(one: TradeWithRole) {
  const phase = getTradePhaseByTradeStatus(one.trade?.status);
  if (phase === 'released' || (one.trade?.status as string) === 'filled')
    return {
      title: translate('transaction_successful'),
      iconProps: { icon: 'checkmark-circle', color: 'positive', bgColor: 'success-lightest' },
    } as const;
  if (phase === 'cancelled' && !withdrawalGoesOn(one))
    return {
      title: translate('transaction_failed'),
      iconProps: { icon: 'error-circle', bgColor: 'danger-lightest' },
    } as const;
  return {
    title: translate('transaction_processing'),
    iconProps: { icon: 'in-progress', bgColor: 'warning-lightest' },
  } as const;
}

/** How much of what; nothing for a trade that came to nothing. */
export function getTradeHeaderSubTitle(one: TradeWithRole) {
  const { status, coin_amount, buyer_receiving_coin_amount: received, coin_currency = '' } = one.trade ?? {};
  if (getTradePhaseByTradeStatus(status) === 'cancelled') return { subTitle: '' };
  const withdrawnOrSold = isFiatTokenWithdrawer(one) ? 'withdrawn' : 'sold';
  const verb = isTradeBuyer(one) ? (isDeposit(one) ? 'deposited' : 'bought') : withdrawnOrSold;
  // A buyer finds this much in the wallet: fee and tax are off already.
  const amount = formatUniAmount(isTradeBuyer(one) ? (received ?? coin_amount) : coin_amount, coin_currency);
  return { subTitle: translate(`trade_${verb}_released_title`, { coin: coinOf(one), amount }) };
}

/** What the buyer's countdown counts. */
export function getBuyerTitleByStatus(one: TradeWithRole) {
  if (one.trade?.status === 'paid') return translate('trade_waiting_seller_confirmation_payment');
  if (one.trade?.status === 'disputed') return translate('trade_disputed_buyer_title_message');
  if (one.can_be_picked && !one.trade.is_reopened) return translate('time_left_to_pick');
  return withColon(translate(isTradeFiatTokenCurrency(one) ? 'time_left_to_transfer' : 'trade_time_left'));
}
