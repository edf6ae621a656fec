import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import { amountInFull, awaitsNetwork, type Sending } from '../form/sendingOf';

/** What the exchange takes; nothing as long as that depends on a network that is still to be chosen. */
export function WithdrawalFee(sending: Sending) {
  const { coinCurrency, withdrawalFee } = sending;
  const isFree = Number(withdrawalFee) === 0;
  if (isFree && awaitsNetwork(sending)) return null;
  return (
    <Fact testID="withdrawal-fee-info" label={translate('fee')}>
      <VText bold testID="coin_amount">
        <VText color="primaryA">{isFree ? translate('fees_free') : amountInFull(withdrawalFee, coinCurrency)}</VText>
        {!isFree && ` ${displayCurrency(coinCurrency)}`}
      </VText>
    </Fact>
  );
}
