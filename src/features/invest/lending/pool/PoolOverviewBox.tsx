/*
 * Shows three sums in USDT and the number of coins, two to a line where they fit. The sums stand
 * or fall together on hasPrices, while the count needs no price and gives way to dashes just when
 * it is 0.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, formatCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { LendingAssetsInfo } from './LendingAssetsInfo';

export interface PoolOverviewProps {
  /** In USDT, as the others. */
  tvl: Amount;
  totalBorrow: Amount;
  /**
   * tvl and totalBorrow together, added up by the caller and not here.
   */
  supplyValue: Amount;
  totalAssets: number;
  /** Without a price, or before the pool is known, the sums would be too small. */
  hasPrices: boolean;
}

export function PoolOverviewBox({ tvl, totalBorrow, supplyValue, totalAssets, hasPrices }: PoolOverviewProps) {
  const withUnit = (amount: Amount) => (hasPrices ? `${formatCurrency(amount, 0)} USDT` : '--');
  return (
    <View style={styles.figures}>
      <LendingAssetsInfo title={translate('lending_pool_supplied')} value={withUnit(supplyValue)} />
      <LendingAssetsInfo title={translate('lending_pool_borrowed')} value={withUnit(totalBorrow)} />
      <LendingAssetsInfo title={translate('lending_pool_available')} value={withUnit(tvl)} />
      <LendingAssetsInfo title={translate('lending_pool_coins')} value={totalAssets > 0 ? String(totalAssets) : '--'} />
    </View>
  );
}

/**
 * There is a row gap but no column gap: two figures of at least 50% fill the line, and a gap
 * between them would force a wrap.
 */
const styles = StyleSheet.create({ figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 } });
