/*
 * Draws one login as a row, with the address and, if known, its country on one side and the date
 * on the other.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateString } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import type { UsedIp } from './records';

/** An address, where it is, and when the account was opened from there. */
export const UsedIpRow = ({ ip, country_name, created_at }: UsedIp) => (
  <View style={styles.row}>
    <View style={styles.place}>
      <VText bold>{ip}</VText>
      {country_name && (
        <VText type="l4" color="text600">
          {country_name}
        </VText>
      )}
    </View>
    <VText type="l4" color="text600">
      {formatDateString(created_at)}
    </VText>
  </View>
);

/**
 * The place may shrink and the date may not, so a long address gives way before the date does.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 48 },
  place: { flexShrink: 1 },
});
