import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { isUnderWay } from './isUnderWay';
import type { CoinDeposit } from './records';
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

/** What is on its way to a wallet, or has come since somebody began to wait for it. */
export function ArrivingCoins({ coinCurrency }: { coinCurrency: string }) {
  const { depositIds, deposits, load } = useCoinDeposits({ coinCurrency });
  const [since] = useState(serverSeconds);
  useEffect(() => load({}), [coinCurrency]);
  const seen = depositIds.flatMap(id => deposits[id] ?? []).filter(one => one.created_at_timestamp >= since);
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
