/*
 * Shows a profit or loss in USDT, with its sign, colour and optional label all chosen by whether
 * the amount is above, below or exactly zero.
 */
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { InvestmentStatus } from './records';

interface Props {
  status: InvestmentStatus;
  profit?: Amount | null;
  withLabel?: boolean;
}

/**
 * The sign is written here, so the amount is formatted without its own: -3.5 gives "- " and then
 * 3.5.
 */
const looks = {
  none: { label: 'profit', sign: '', color: 'text800' },
  gain: { label: 'profit', sign: '+ ', color: 'green500' },
  loss: { label: 'loss', sign: '- ', color: 'red500' },
} as const;

/** What an investment has won or lost. One that never started has neither. */
export function InvestmentProfitAndLoss({ status, profit, withLabel }: Props) {
  if (status === 'aborted' || status === 'rejected') return null;
  // Null, undefined and text that is no number all become 0, which shows as a plain "0" without a
  // sign.
  const amount = Number(profit) || 0;
  const { label, sign, color } = looks[amount > 0 ? 'gain' : amount < 0 ? 'loss' : 'none'];
  return (
    <VText testID="investment-profit" type="l2">
      {withLabel && beforeValue(translate(label))}
      <VText type="l2">
        <VText type="l2" bold color={color}>
          {sign}
          {amount ? formatCoinAmount(Math.abs(amount), 'usdt') : '0'}
        </VText>
        {' USDT'}
      </VText>
    </VText>
  );
}
