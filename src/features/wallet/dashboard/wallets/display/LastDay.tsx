import { useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, formatFiatAmount, HIDE_BALANCE_STRING } from '@/core/amounts';
import { translate, withSpace } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { changeInPercent } from '@/ui/shared/PriceChangeDisplayer';

interface Props {
  /** In the country's money. */
  oneDayPnl: Amount;
  /** No number when there was nothing a day before. */
  oneDayPercentage: number;
  fiatCurrency: string;
  onDark?: boolean;
}

/** What the last day made of somebody's money; nothing when there is nothing to say. */
export function LastDay({ oneDayPnl, oneDayPercentage, fiatCurrency, onDark = false }: Props) {
  const isHidden = useIsBalanceHidden();
  const gain = formatFiatAmount(oneDayPnl, fiatCurrency, { unitFormat: 'unit', showPlusSign: true });
  if (!/[1-9]/.test(gain)) return null;
  const share = Number.isNaN(oneDayPercentage) ? '' : ` (${changeInPercent(oneDayPercentage)})`;
  const [up, down, unknown] = onDark ? ON_DARK : ON_LIGHT;
  const color = Number(oneDayPnl) > 0 ? up : down;
  return (
    <VText type="l4" color={isHidden ? unknown : color} testID="one-day-pnl">
      {withSpace(translate('wallet_last_day'))}
      {isHidden ? HIDE_BALANCE_STRING : `${gain}${share}`}
    </VText>
  );
}

const ON_DARK = ['green100', 'orange200', 'violet150'] as const;
const ON_LIGHT = ['green600', 'red500', 'text600'] as const;
