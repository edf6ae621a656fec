import type { Amount } from '@/core/amounts';
import { inPercent } from '@/i18n';
import { PlainText } from '@/ui/classic';
import { exactCoins } from './exactCoins';

interface Props {
  fees?: Record<string, Amount>;
  percentageFees?: Record<string, Amount> | null;
  coinAndLayer: string;
  coinCurrency: string;
}

/** A part of what is sent, where the coin has one, else a fixed amount of the network. */
export function WithdrawalFee({ fees, percentageFees, coinAndLayer, coinCurrency }: Props) {
  // Without this table nobody can say which of the two counts.
  if (!percentageFees) return null;
  const percentage = Object.hasOwn(percentageFees, coinCurrency) ? percentageFees[coinCurrency] : undefined;
  const fixed = fees?.[coinAndLayer];
  const isPart = percentage !== undefined && (Number(percentage) > 0 || !(Number(fixed) > 0));
  const [amount = '', unit] = isPart ? [inPercent(percentage)] : exactCoins(fixed, coinCurrency).split(' ');
  return (
    <PlainText>
      <PlainText bold>{amount}</PlainText>
      {unit && ` ${unit}`}
    </PlainText>
  );
}
