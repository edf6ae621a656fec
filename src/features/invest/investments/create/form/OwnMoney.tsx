import { useCoinAccount } from '@/core/accounts';
import { parseFloatAmount, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../../coin-input';

interface Props {
  counterCoin: string;
  /** As it was typed. */
  wanted: string;
}

/** What the user has, or how much is missing: that can come later, too. */
export function OwnMoney({ counterCoin, wanted }: Props) {
  const balance = useCoinAccount(counterCoin)?.available_balance;
  if (balance === undefined) return null;
  const missing = subtract(parseFloatAmount(wanted), balance);
  return (
    <VText type="l4" color={missing > 0 ? 'yellow500' : 'text500'}>
      {missing > 0
        ? translate('not_enough_usdt_to_start_investment_msg', { formattedAmount: inCoin(missing, counterCoin) })
        : translate('swap_you_have', { amount: inCoin(balance, counterCoin) })}
    </VText>
  );
}
