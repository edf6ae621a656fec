/*
 * Shows the balance it is given, in its coin's format and followed by the coin's displayed name.
 * It works out no limit of its own: the caller passes the amount already settled.
 */
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  coinCurrency: string;
  availableWithdrawableBalance: Amount;
}

/** The most that can be sent. */
export const AvailableBalance = ({ coinCurrency, availableWithdrawableBalance }: Props) => (
  <VText type="l5" color="text500" testID="maximum-info">
    {beforeValue(translate('available'))}
    <VText bold testID="coin-amount">
      <VText color="primaryA">{formatCoinAmount(availableWithdrawableBalance, coinCurrency)}</VText>
      {` ${displayCurrency(coinCurrency)}`}
    </VText>
  </VText>
);
