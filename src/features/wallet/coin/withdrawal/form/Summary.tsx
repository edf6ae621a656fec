/*
 * Sums up a withdrawal under its fields: the fee, the usual duration and the total taken from the
 * wallet. The amount is read from the form, the fee and network from the props, and durations and
 * congestion from the slice. Each fact is left out while it is not known, and the whole card while
 * there is none.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { layersOf } from '../../../dashboard/networks';
import { WithdrawalFee } from '../screens/WithdrawalFee';
import { withdrawalCreate } from '../slice';
import { amountInFull, awaitsNetwork, goesToAddress, type Sending, totalOf } from './sendingOf';
import type { WithdrawalValues } from './values';

/** What it costs, how long it takes, and what is gone afterwards. */
export function Summary(sending: Sending) {
  const { coinCurrency: coin, withdrawalFee } = sending;
  const { coin_amount } = useFormikContext<WithdrawalValues>().values;
  // Has to stay above the early return, because it calls a hook.
  const duration = useDuration(sending);
  if (awaitsNetwork(sending) && !duration && Number(withdrawalFee) === 0) return null; // nothing is known yet
  // The total needs a known network, as the fee depends on it, and an amount above zero; empty or
  // unreadable text fails that test. An amount of 12.34 with a fee of 0.01234 gives 12.35234.
  return (
    <View style={styles.card}>
      <Facts>
        <WithdrawalFee {...sending} />
        {duration && <Fact label={translate('withdrawal_arrives')}>{duration}</Fact>}
        {!awaitsNetwork(sending) && Number(coin_amount) > 0 && (
          <Fact label={translate('sent_coin_total')}>
            <VText type="h6">
              {`${amountInFull(totalOf(coin_amount, withdrawalFee), coin)} ${displayCurrency(coin)}`}
            </VText>
          </Fact>
        )}
      </Facts>
    </View>
  );
}

/** How long the network usually takes; the coin's first one while none is chosen. A busy one takes longer, and says so. */
function useDuration({ coinCurrency: coin, selectedCoinLayer, withdrawalType }: Sending) {
  const { estimatedCoinWithdrawalDurations: durations, networkCongestion } = useSelector(withdrawalCreate.select);
  const layer = selectedCoinLayer ?? layersOf(coin)[0];
  // Without a duration the caller leaves the arrival out, which is what happens for ways that go
  // to a person and for a coin listed as congested on this layer.
  if (!goesToAddress(withdrawalType) || networkCongestion[layer ?? '']?.includes(coin)) return undefined;
  return durations[layer ? `${coin}-${layer}` : coin];
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingVertical: 4, paddingHorizontal: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
