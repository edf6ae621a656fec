/*
 * Decides which page a change of a balance leads to. A trade comes first, then a charge that the
 * user paid, then the table that maps a details_key to a route; what fits none of them leads
 * nowhere. The table's functions build the route from the ref, and the way back to the wallet is
 * added afterwards.
 */
import { SWAP_BACK_PAGES } from '@/features/swap/quote';
import type { RouteAction } from '@/navigation';
import type { CoinTransaction } from './records';

type Ref = string | number;

const poolRequest = (ref: Ref): RouteAction => ({
  type: 'root.lending.transaction-detail',
  payload: { ref, mode: 'lending' },
});
const fixedLoan = (ref: Ref): RouteAction => ({
  type: 'root.fixedLending.repay',
  payload: { ref, mode: 'fixed-lending' },
});

/** The page of what was behind a change, by its kind. */
const targets: Record<string, (ref: Ref) => RouteAction> = {
  transaction_amm_order_operation: ref => ({ type: 'root.swapAmmDetails', payload: { ref, mode: 'swap' } }),
  transaction_instant_order_operation: ref => ({ type: 'root.swapDetails', payload: { ref, mode: 'swap' } }),
  transaction_limit_order_operation: ref => ({ type: 'root.swapAmmLimitDetails', payload: { ref, mode: 'swap' } }),
  transaction_add_liquidity_operation: ref => ({ type: 'root.ammPositionDetails', payload: { ref, mode: 'pool' } }),
  transaction_remove_liquidity_operation: ref => ({ type: 'root.ammPositionDetails', payload: { ref, mode: 'pool' } }),
  transaction_open_investment_operation: ref => ({ type: 'root.investmentDetails', payload: { ref, mode: 'invest' } }),
  transaction_close_investment_operation: ref => ({ type: 'root.investmentDetails', payload: { ref, mode: 'invest' } }),
  transaction_lending_supply_operation: poolRequest,
  transaction_lending_borrow_operation: poolRequest,
  transaction_lending_withdraw_operation: poolRequest,
  transaction_lending_repay_operation: poolRequest,
  transaction_fixed_loan_operation: fixedLoan,
  transaction_fixed_loan_collateral_operation: fixedLoan,
  transaction_fixed_loan_repayment_operation: fixedLoan,
  transaction_fixed_loan_liquidation_operation: fixedLoan,
  // This page takes its payload as id where the ones above take ref, though the value is the same
  // ref of the transaction.
  transaction_coin_withdrawal_operation: id => ({ type: 'root.withdrawalCoinDetails', payload: { id, mode: 'home' } }),
  transaction_coin_gift_operation: id => ({
    type: 'root.withdrawalCoinDetails',
    payload: { id, mode: 'home' },
    query: { withdrawalType: 'lucky_money' },
  }),
};

/** Where a row leads; nowhere when nothing more is known of it. */
export function getStateGoTransactionParams(transaction: CoinTransaction): RouteAction | null {
  const { trade_ref, ref, details_key, merchant_charge_info: charge } = transaction;
  const query = { backPage: SWAP_BACK_PAGES.wallet };
  // A trade wins over the kind: with trade_ref "T1" even an AMM order opens the trade. An empty
  // trade_ref counts as none.
  if (trade_ref) return { type: 'root.trade', payload: { ref: trade_ref, mode: 'home' }, query };
  // The side that was paid goes on to the table, as does a payer's charge without a ref.
  if (charge?.is_payer && ref) return { type: 'root.merchantPaymentPay', payload: { ref } };
  // A plain lookup would also find what objects inherit: the key "toString" would give a function
  // that is no target.
  const target = Object.hasOwn(targets, details_key) ? targets[details_key] : undefined;
  // Compared with null and undefined because 0 is a real ref. The target's own query is kept, so a
  // gift ends up with both withdrawalType and backPage.
  return target && ref !== null && ref !== undefined
    ? { ...target(ref), query: { ...target(ref).query, ...query } }
    : null;
}
