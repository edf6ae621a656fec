import type { ReactNode } from 'react';
import { displayCurrency, fiatTokenToCurrency, formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { OfferRecord } from '../../offers/records';
import type { PreparedTrade } from '../records';

/** So long the exchange keeps a trade for a wallet that lacks the money. */
const MINUTES_FOR_MONEY = 30;

type Point = [icon: string, text: ReactNode];

/** The buyer pays from the money wallet: with the trade's opening both sides have what they want. */
export const isPaidFromWallet = ({ payment_method }: OfferRecord) => payment_method === 'fiat_wallet';

/** What somebody must know before this trade opens: nothing else explains it to them. */
export function pointsToKnow(offer: OfferRecord, trade: PreparedTrade | null): Point[] {
  // Whoever deposits or withdraws finds "VND" in their wallet, not its token.
  const coin = displayCurrency(fiatTokenToCurrency(offer.coin_currency));
  const isBuying = offer.offer_type === 'sell';
  if (isPaidFromWallet(offer)) {
    const money = moneyOf(offer, trade);
    return isBuying
      ? [
          ['wallet', translate('trade_wallet_pays_now', { money })],
          ['lock', translate('trade_wallet_gets_coin', { coin })],
          ['clock', translate('trade_wallet_can_wait', { minutes: MINUTES_FOR_MONEY })],
        ]
      : [
          ['lock', translate('trade_wallet_coin_goes', { coin })],
          ['wallet', translate('trade_wallet_gets_money', { money })],
          ['clock', translate('trade_wallet_buyer_can_wait', { coin, minutes: MINUTES_FOR_MONEY })],
        ];
  }
  if (offer.payment_method === 'Gift Cards')
    return isBuying
      ? [
          ['lock', translate('trade_card_coin_locked_for_you', { coin })],
          ['wallet', translate('trade_card_send_code_there')],
          ['clock', translate('trade_card_time', { coin, minutes: offer.payment_time ?? 15 })],
        ]
      : [
          ['lock', translate('trade_your_coin_locked', { coin })],
          ['wallet', translate('trade_card_redeem_first', { coin })],
        ];
  return isBuying
    ? [
        ['lock', translate('trade_coin_locked_for_you', { coin })],
        // Cash comes from no account, and its receipt has to name the coin.
        ...(offer.payment_method === 'cash_deposit'
          ? []
          : [['wallet', translate('trade_pay_from_own_account')] satisfies Point]),
        ['clock', translate('mark_as_paid_on_time', { coin, payment_window: offer.payment_time ?? 15 })],
      ]
    : [
        ['lock', translate('trade_your_coin_locked', { coin })],
        ['wallet', translate('warning_before_release_trade')],
        ['clock', translate('release_when_get_paid', { coin })],
      ];
}

/** What the last press does. */
export function openingWords(offer: OfferRecord, trade: PreparedTrade | null) {
  if (!isPaidFromWallet(offer)) return translate('trade_open');
  return offer.offer_type === 'sell'
    ? translate('trade_wallet_pay', { money: moneyOf(offer, trade) })
    : translate('trade_wallet_sell', {
        coins: formatCoinAmount(trade?.coin_amount, offer.coin_currency, { unitFormat: 'unit' }),
      });
}

const moneyOf = ({ currency }: OfferRecord, trade: PreparedTrade | null) =>
  formatFiatAmount(trade?.fiat_amount, currency, { unitFormat: 'unit' });
