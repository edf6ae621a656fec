import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { feeText } from '../../../quote/engines';
import type { SwapOrder } from '../../records';

/** What a swap cost: at each step of its way, or as a whole; nothing where nobody knows. */
export function feesOf({ fees_info, destination_fee_amount: amount, destination_coin: token }: SwapOrder) {
  if (fees_info?.length) return fees_info;
  return Number(amount) > 0 ? [{ amount: amount ?? 0, token }] : [];
}

/** "Fee: 0.1 USDT & 0.00002 ETH" */
export const FilledFeeAmount = ({ order }: { order: SwapOrder }) => {
  const fees = feesOf(order).map(({ amount, token }) => feeText(amount, token));
  return <VText>{`${beforeValue(translate('swap_fee_info'))}${fees.join(' & ')}`}</VText>;
};
