import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { isUnderWay } from './isUnderWay';
import type { CoinDeposit } from './records';
import type { Wanted } from './slice';
import { isTooSmall } from './smallDeposits';
import { useCoinDeposits } from './useCoinDeposits';

const ARRIVED = ['processed', 'approved'];

/** How one stands; nothing while there is nothing to look forward to. */
function standingOf(deposit: CoinDeposit) {
  const { coin_amount, coin_currency: coin, status } = deposit;
  const amount = formatCoinAmount(coin_amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  if (ARRIVED.includes(status)) return translate('deposit_has_arrived', { amount });
  // Whoever waits for it learns that it will not come.
  if (status === 'illegal') return `${beforeValue(amount)}${translate('status_illegal')}`;
  return isUnderWay(status) && !isTooSmall(deposit) && translate('deposit_on_its_way', { amount });
}

interface Props extends Wanted {
  /** Beside an amount to send that leaves out what has arrived: named there, it would read as if that amount had come. */
  onlyComing?: boolean;
}

/**
 * What is on its way to a wallet or to one address, or has come since somebody began to wait for it. Whoever comes back
 * before the network has confirmed it must not send it again.
 */
export function ArrivingCoins({ coinCurrency, address, onlyComing = false }: Props) {
  const { depositIds, deposits, load } = useCoinDeposits({ coinCurrency, address });
  const [since] = useState(serverSeconds);
  useEffect(() => load({}), [coinCurrency, address]);
  const seen = depositIds
    .flatMap(id => deposits[id] ?? [])
    .filter(({ status, created_at_timestamp }) => isUnderWay(status) || created_at_timestamp >= since)
    .filter(({ status }) => !onlyComing || !ARRIVED.includes(status));
  return (
    <View aria-live="polite">
      {seen.map(deposit => {
        const standing = standingOf(deposit);
        return (
          standing && (
            <VText key={deposit.id} bold>
              {standing}
            </VText>
          )
        );
      })}
    </View>
  );
}
