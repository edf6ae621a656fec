import Big from 'big.js';
import type { AmmQuickTradeParams } from '@/p2p/offers/quick-trade/records';
import { quotePools } from '@/swap/quote/poolQuote';
import { said } from '../core/languages';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { marketPrices } from '../market';
import { poolStates } from '../market/books';

/** How much worse than the estimate the pools may have become meanwhile. */
const USUAL_TOLERANCE = 0.005;

const decimalsOf = (coin: string) => coinCurrencyConfig.precision_digits?.[coin] ?? 8;

/** A positive amount that the coin can be counted in. */
function amountOf(text: Big.BigSource, coin: string) {
  try {
    const amount = new Big(text);
    if (amount.gt(0) && amount.eq(amount.round(decimalsOf(coin)))) return amount;
  } catch {} // said below
  throw new Refusal(422, said('Enter a valid amount.', 'Vui lòng nhập số tiền hợp lệ.'));
}

/** The exchange buys from its users and sells to them at the price of its pools, and keeps the word that they said yes to. */
export const quickOrders: SandboxFeature = sandbox => {
  const { api, ledger, random } = sandbox;
  const market = marketPrices(sandbox);

  api.post<{ Body: AmmQuickTradeParams }>('/api/v1/amm_orders/quick_trade', async request => {
    const user = signedIn(request);
    const { source_coin: source, destination_coin: destination, slippage_tolerance = USUAL_TOLERANCE } = request.body;
    const paid = amountOf(request.body.source_amount, source);
    const promised = amountOf(request.body.estimated_destination_amount, destination);
    const now = quotePools(poolStates(market), {
      sourceCoin: source,
      destinationCoin: destination,
      sourceAmount: paid.toFixed(),
      decimalsOf,
    });
    const least = promised.times(new Big(1).minus(slippage_tolerance));
    if (!now || least.gt(now.destinationAmount))
      throw new Refusal(
        422,
        said(
          'The price has changed. Check the new amount and try again.',
          'Giá đã thay đổi. Hãy kiểm tra số tiền mới rồi thử lại.',
        ),
        'price_changed',
      );
    const ref = `AMM${random.between(100000, 999999)}`;
    ledger.withdraw(user.id, source, paid, { type: 'amm_order', ref });
    ledger.deposit(user.id, destination, promised, { type: 'amm_order', ref });
    return { ref };
  });
};
