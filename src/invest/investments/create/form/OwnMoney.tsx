import { useCoinAccount } from '@/core/accounts';
import { formatCoinAmount, parseFloatAmount, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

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
  const inWords = (amount: string | number) => formatCoinAmount(amount, counterCoin, { unitFormat: 'unit' });
  return (
    <VText type="l4" color={missing > 0 ? 'yellow500' : 'text500'}>
      {missing > 0
        ? translate('not_enough_usdt_to_start_investment_msg', { formattedAmount: inWords(missing) })
        : translate('swap_you_have', { amount: inWords(balance) })}
    </VText>
  );
}
