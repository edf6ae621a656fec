import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, displayCurrency } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';

interface Props {
  amount: Amount;
  currency: string;
}

/** By how much a balance changed. What came and what went differ by their sign, and by colour. */
export function ChangeAmount({ amount, currency }: Props) {
  const isHidden = useIsBalanceHidden();
  const text = renderHideBalance(amount, currency, { showPlusSign: true, keepsFirstDigits: true });
  const color = Number(amount) > 0 ? 'green500' : 'red500';
  return (
    <VText bold align="right" color={isHidden ? 'text800' : color}>
      {isHidden ? text : `${text} ${displayCurrency(currency)}`}
    </VText>
  );
}
