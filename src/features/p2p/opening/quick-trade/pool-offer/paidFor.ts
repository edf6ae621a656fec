import type { QuickTradeProps } from '../records';

/** What the coin is bought for, by the server's names. */
export const paidFor = ({ investmentId, payable }: QuickTradeProps) => ({
  investment_id: investmentId,
  payable_id: payable?.payableId,
  payable_type: payable?.payableType,
});
