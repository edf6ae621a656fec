import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { isUnderWay } from './isUnderWay';
import { useCoinDeposits } from './useCoinDeposits';

const ARRIVED = ['processed', 'approved'];

/** What is on its way to a wallet, or has come since somebody began to wait for it. */
export function ArrivingCoins({ coinCurrency }: { coinCurrency: string }) {
  const { depositIds, deposits, load } = useCoinDeposits({ coinCurrency });
  const [since] = useState(serverSeconds);
  useEffect(() => load({}), [coinCurrency]);
  const seen = depositIds.flatMap(id => deposits[id] ?? []);
  const shown = seen.filter(
    one => one.created_at_timestamp >= since && (isUnderWay(one.status) || ARRIVED.includes(one.status)),
  );
  return (
    <View aria-live="polite">
      {shown.map(({ id, coin_amount, status }) => (
        <VText key={id} bold>
          {translate(isUnderWay(status) ? 'deposit_on_its_way' : 'deposit_has_arrived', {
            amount: formatCoinAmount(coin_amount, coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true }),
          })}
        </VText>
      ))}
    </View>
  );
}
