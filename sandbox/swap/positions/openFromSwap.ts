/*
 * Carries on after a swap that was made to fund a liquidity position: the details kept with the
 * order become a position request, and `openPosition` judges it like any other. On success the
 * order gets the position's ref. On a refusal the swap stands, and the reason goes both onto the
 * order and to its owner as a notice.
 */
import type { AmmPositionRequest } from '@/features/swap/liquidity/records';
import { arrived } from '@/features/swap/orders/arrived';
import { inLanguage, said } from '../../core/languages';
import { NotEnoughMoney } from '../../core/ledger';
import { Refusal, type Sandbox } from '../../core/sandbox';
import { type Order, orderList } from '../orders/orderList';
import { openPosition } from './newPosition';

/** Somebody has one coin only: a part of it was swapped, and now both go into the pool, no more than arrived. */
export function openFromSwap(sandbox: Sandbox, order: Order, info: Record<string, unknown> = {}) {
  const { owner, record } = order;
  const { token0, token1, amount0_desired, amount1_desired, price_scale, slippage_tolerance } = info;
  const bought = arrived(record, record.destination_amount ?? 0);
  // Caps only the coin that was bought. If 0.0020 was wanted and 0.0019 arrived, 0.0019 goes in;
  // if 0.0015 was wanted, it stays 0.0015. A missing amount becomes NaN, fails the comparison and
  // so also yields what arrived.
  const most = (coin: unknown, wanted: unknown) =>
    coin === record.destination_coin && !(Number(wanted) < Number(bought)) ? bought : wanted;
  // The cast checks nothing, as the values come in as unknown; the checks in `openPosition` do
  // that.
  const request = {
    ...{ token0, token1, priceScale: price_scale, slippageTolerance: slippage_tolerance },
    amount0Desired: most(token0, amount0_desired),
    amount1Desired: most(token1, amount1_desired),
    tick_lower: info.tick_lower,
    tick_upper: info.tick_upper,
  } as AmmPositionRequest;
  try {
    const { facts } = openPosition(sandbox, owner, request);
    orderList(sandbox).change(order, { amm_position_ref: facts.ref });
  } catch (error) {
    // Only a refusal or a lack of money is told to the owner; any other error is passed on.
    if (!(error instanceof Refusal || error instanceof NotEnoughMoney)) throw error;
    const message = said(
      `Your liquidity wasn't added: ${inLanguage(error.message, 'en')} The coins are in your wallet.`,
      `Chưa thêm được thanh khoản: ${inLanguage(error.message, 'vi')} Coin đang ở trong ví của bạn.`,
    );
    // Whoever watches the order reads it there.
    orderList(sandbox).change(order, { status_explanation: message });
    sandbox.notices.notify(owner.id, { message, path: '/pool/pool-list' });
  }
}
