/*
 * Draws one pool as a table row: icons, name and fee, then liquidity and volume on a wide screen,
 * then the APR. A press anywhere on the row goes to the form for a new position, with the pool's
 * two coins in the query.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, formatCurrency, formatFiatAmount, multiply } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { inPercent, translate } from '@/i18n';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import type { ListedPool } from '../records';

/**
 * Rates arrive as fractions: 0.12 times 100 is 12, shown with two decimals as 12.00%.
 */
const inPerCent = (fraction: Amount) => inPercent(formatCurrency(multiply(fraction, 100), 2));
const inDollars = (amount: Amount) => formatFiatAmount(amount, 'USD', { unitFormat: 'unit', precision: 0 });

interface Props {
  pool: ListedPool;
  /**
   * Has to be the value that the table's head uses, or cells and headings no longer stand in the
   * same columns.
   */
  isWide: boolean;
}

export function PoolRow({ pool, isWide }: Props) {
  // A pool without a fee counts as 0, so the line below the name still has a number.
  const { id, name, token0, token1, apr, fee = 0, tvl_usd, volume_24h_usd } = pool;
  const stateGo = useStateGo();
  const add = () =>
    stateGo({
      type: 'root.pool',
      payload: { mode: 'pool', poolGroup: 'amm-position-create' },
      query: { token0, token1 },
    });
  return (
    <VTable.Row testID={`pool-${id}`} onClick={add}>
      <VTable.Data flex={2}>
        <View style={styles.pool}>
          <TwoOverlappedIcons leftIcon={token0} rightIcon={token1} />
          <View style={styles.words}>
            <VText bold>{name}</VText>
            <VText type="l5" color="text500">
              {translate('pool_fee', { fee: inPerCent(fee) })}
            </VText>
          </View>
        </View>
      </VTable.Data>
      {isWide && <VTable.Data alignItems="flex-end">{inDollars(tvl_usd)}</VTable.Data>}
      {isWide && <VTable.Data alignItems="flex-end">{inDollars(volume_24h_usd)}</VTable.Data>}
      <VTable.Data alignItems="flex-end">
        <VText bold color="green600">
          {inPerCent(apr)}
        </VText>
      </VTable.Data>
    </VTable.Row>
  );
}

const styles = StyleSheet.create({
  pool: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
