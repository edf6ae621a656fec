import { type Amount, displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import { amountInFull, awaitsNetwork, type Sending } from '../form/sendingOf';

/** What the exchange takes; nothing as long as that depends on a network that is still to be chosen. */
export function WithdrawalFee(sending: Sending) {
  const { coinCurrency, withdrawalFee } = sending;
  if (Number(withdrawalFee) === 0 && awaitsNetwork(sending)) return null;
  return (
    <Fact testID="withdrawal-fee-info" label={translate('fee')}>
      <FeeAmount fee={withdrawalFee} coinCurrency={coinCurrency} />
    </Fact>
  );
}

/** "1.00 USDT", or that it is free. */
export function FeeAmount({ fee, coinCurrency }: { fee: Amount; coinCurrency: string }) {
  if (Number(fee) === 0)
    return (
      <VText bold color="primaryA" testID="coin_amount">
        {translate('fees_free')}
      </VText>
    );
  return (
    <VText bold testID="coin_amount">
      <VText color="primaryA">{amountInFull(fee, coinCurrency)}</VText>
      {` ${displayCurrency(coinCurrency)}`}
    </VText>
  );
}
