/** The key of the words for why an investment never started; none for a reason that we have no words for. */
export function abortReasonKeyFromStatusExplanation(explanation?: string | null) {
  if (explanation === 'by_user') return 'investment_aborted_by_user';
  if (explanation === 'by_timeout_deposit') return 'investment_aborted_by_timeout_deposit';
  if (explanation === 'by_cancelled_amm_order') return 'investment_aborted_by_cancelled_amm_order';
  return explanation?.includes('handle_order_cancelled') ? 'investment_aborted_by_liquidity' : undefined;
}
