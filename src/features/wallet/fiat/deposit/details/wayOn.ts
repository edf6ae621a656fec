import { toLowerCase } from '@/core/amounts';
import { generateSwapUrlQuery } from '@/features/swap/quote';
import type { TextKey } from '@/i18n/words';
import { isBuilt, type RouteAction } from '@/navigation';
import { arrivingOf, type FiatDeposit } from '../records';

interface WayOn {
  title: TextKey;
  testID: string;
  route: RouteAction;
}

const balance: WayOn = {
  title: 'view_your_balance',
  testID: 'btn-view-balance',
  route: { type: 'root.dashboard.wallets' },
};

/** What the money was deposited for: with it there, the user goes on where they were. */
export function wayOn({ source, source_data, currency, ...deposit }: FiatDeposit): WayOn {
  const arrived = arrivingOf(deposit); // with the fee, it would be more than the wallet holds
  const code = toLowerCase(currency);
  const purpose = source_data ?? {};
  const { coin_currency, trade_type, order_type, destination_coin, source_amount, limit_price, tradable_ref } = purpose;
  // A trade on the open market would not pay the shop.
  if (tradable_ref && isBuilt('root.merchantPaymentPay'))
    return {
      title: 'go_to_merchant_charge',
      testID: 'btn-merchant-charge',
      route: { type: 'root.merchantPaymentPay', payload: { ref: tradable_ref } },
    };
  if (purpose.investment_id && isBuilt('root.dashboard.investments'))
    return { title: 'go_to_investments', testID: 'btn-investments', route: { type: 'root.dashboard.investments' } };
  if (source === 'quick_trade')
    return {
      title: 'go_to_buy_and_sell',
      testID: 'btn-quick-trade',
      route: {
        type: 'root.landing',
        payload: { mode: coin_currency ?? destination_coin, type: trade_type },
        query: { amount: arrived, amountCurrency: code },
      },
    };
  const express = {
    type: 'root.vantorixExpress.home',
    payload: { mode: 'quick-buy-sell', currency: destination_coin },
    // All that was to be paid; the deposit was for what the wallet lacked.
    ...(source_amount && { query: { type: 'buy', amount: source_amount } }),
  };
  if (source === 'vantorix_express' && isBuilt('root.landing', express.payload))
    return { title: 'express_continue', testID: 'btn-express', route: express };
  if (source !== 'swap' || !isBuilt('root.landing', { mode: 'swap' })) return balance;
  return {
    title: 'go_to_swap',
    testID: 'btn-swap',
    route: {
      type: 'root.landing',
      payload: { mode: 'swap', noScrollTop: true },
      query: generateSwapUrlQuery({
        sourceCoin: code,
        orderType: order_type,
        destinationCoin: destination_coin,
        sourceAmount: arrived,
        limitPrice: limit_price,
      }),
    },
  };
}
