import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import { layersOf } from '../../../dashboard/networks';
import type { Sending } from '../form/sendingOf';

type Props = Pick<Sending, 'coinCurrency' | 'selectedCoinLayer' | 'withdrawalFee'>;

/** What the exchange takes; nothing as long as that depends on a network that is still to be chosen. */
export function WithdrawalFee({ coinCurrency, selectedCoinLayer, withdrawalFee }: Props) {
  if (Number(withdrawalFee) === 0 && layersOf(coinCurrency).length > 0 && !selectedCoinLayer) return null;
  return (
    <Fact testID="withdrawal-fee-info" label={`${translate('fee')}:`}>
      <VText bold testID="coin_amount">
        <VText color="primaryA">
          {formatCoinAmount(withdrawalFee, coinCurrency, { recalculatePrecicionIfZero: true })}
        </VText>
        {` ${displayCurrency(coinCurrency)}`}
      </VText>
    </Fact>
  );
}
