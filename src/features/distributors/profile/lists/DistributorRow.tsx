/*
 * Draws one person as a table row: number and name, profit value, level. The row keeps no state; a
 * press on the name calls back to the list, which opens the details.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { BaseLink } from '@/ui/base/BaseLink';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import type { DirectDistributor } from '../records';

interface Props {
  distributor: DirectDistributor;
  /** Counts from 0, and goes on from page to page. */
  index: number;
  viewProfileDetail(): void;
}

/**
 * The number shown is one more than the index, so index 0 reads "# 1". A missing level reads as 0.
 */
export const DistributorRow = ({ distributor, index, viewProfileDetail }: Props) => (
  <VTable.Row>
    <VTable.Data flex={2}>
      <View style={styles.name}>
        <VText color="text500" style={styles.number}>
          # {index + 1}
        </VText>
        <BaseLink isTarget testID={distributor.username} onPress={viewProfileDetail}>
          {distributor.username}
        </BaseLink>
      </View>
    </VTable.Data>
    <VTable.Data>
      <VText bold>{formatNumber(distributor.profit_value)}</VText>
    </VTable.Data>
    <VTable.Data alignItems="flex-end">
      <VText bold>{distributor.mlm_level ?? 0}</VText>
    </VTable.Data>
  </VTable.Row>
);

/**
 * The number does not shrink, so a long name can't squeeze it.
 */
const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { flexShrink: 0 },
});
