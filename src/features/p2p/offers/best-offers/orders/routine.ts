import { put, select, takeLeading } from 'typed-redux-saga';
import { displayCurrency, toUpperCase } from '@/core/amounts';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf, postOnce } from '@/core/http';
import { selectLocationType } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { createQuickTradeAmmSwap, createQuickTradeFiatDeposit, quickTradeOrdered } from '../actions';

export function* watchQuickOrders() {
  // A second press while the first one is on its way would order twice.
  yield* takeLeading(createQuickTradeAmmSwap, handleCreateQuickTradeAmmSwap);
  yield* takeLeading(createQuickTradeFiatDeposit, handleCreateQuickTradeFiatDeposit);
}

export function* handleCreateQuickTradeAmmSwap({ payload }: ActionOf<typeof createQuickTradeAmmSwap>) {
  const { params, tradeType, coinCurrency } = payload;
  const { source } = params;
  yield* order(function* () {
    const { ref } = yield* postOnce<{ ref: string }>('/api/v1/amm_orders/quick_trade', params);
    if (tradeType && coinCurrency) {
      const text = translate(`amm_swap_quick_${tradeType}_order_created_successfully`, {
        coinCurrency: toUpperCase(coinCurrency),
      });
      cacheFlashMessage({ type: 'success', text });
    }
    if (source === 'vantorix_express')
      return { type: 'root.vantorixExpress.detail', payload: { orderRef: ref, source } };
    return { type: 'root.swapAmmDetails', payload: { ref, source } };
  });
}

export function* handleCreateQuickTradeFiatDeposit({ payload: deposit }: ActionOf<typeof createQuickTradeFiatDeposit>) {
  yield* order(function* () {
    const { id } = yield* postOnce<{ id: number }>('/api/v1/fiat_deposits', deposit);
    const currency = displayCurrency(deposit.currency);
    // The phone's page of the deposit says so itself.
    if (isWeb)
      cacheFlashMessage({ type: 'success', text: translate('fiat_deposit_created_successfully', { currency }) });
    return { type: 'root.fiatDepositDetails', payload: { id } };
  });
}

type NextPage = ActionOf<typeof stateGo>['payload'];

/** The market, and the pools: what was typed there stands there still. */
const keepTheirForm = new Set<string | undefined>(['root.landing', 'root.pool']);

/** Sends an order and opens its page; a refused one leads back to the market, unless it was typed where one can try again. */
function* order(send: () => Generator<unknown, NextPage>) {
  try {
    yield* put(stateGo(yield* send()));
  } catch (thrown) {
    const error = failureOf(thrown);
    if (!keepTheirForm.has(yield* select(selectLocationType))) yield* put(stateGo({ type: 'root.landing' }));
    noticeError(error.message);
  } finally {
    yield* put(quickTradeOrdered());
  }
}
