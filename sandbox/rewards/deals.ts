/*
 * Turns released trades and filled swaps into one kind of event with the user, the worth in USDT
 * and whether money was involved. Rewards can listen here without knowing the trade book or the
 * list of orders.
 */
import type Big from 'big.js';
import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { marketPrices } from '../market';
import { tradeBook } from '../p2p/trades/tradeBook';
import { orderList } from '../swap/orders/orderList';
import { isCoin } from '../wallet/accounts';

interface Deal {
  user: SandboxUser;
  /** In USDT. */
  worth: Big;
  /** Coins for money, not for other coins. */
  isForMoney: boolean;
}

/** Hears of everything that people have traded: with each other, and in swaps. */
export function onDeal(sandbox: Sandbox, listener: (deal: Deal) => void) {
  const market = marketPrices(sandbox);

  tradeBook(sandbox).onChange(({ status, buyer, seller, offer, coin_amount }, before) => {
    // Counts the step into `released` alone: a later change to the same trade would otherwise be
    // heard as another deal.
    if (status !== 'released' || before === 'released') return;
    const worth = market.inUsdt(offer.record.coin_currency, coin_amount);
    // Buyer and seller are each told the full worth, not half of it.
    for (const user of [buyer, seller]) listener({ user, worth, isForMoney: true });
  });
  orderList(sandbox).onFilled(({ owner, record }) => {
    const { source_coin: from, source_amount, destination_coin: to, destination_amount } = record;
    // The worth is taken from the side that is a coin, the source first. A destination amount that
    // is still missing counts as zero.
    const worth = isCoin(from) ? market.inUsdt(from, source_amount) : market.inUsdt(to, destination_amount ?? 0);
    listener({ user: owner, worth, isForMoney: isCoin(from) !== isCoin(to) });
  });
}
