/*
 * Shows a line with the chosen voucher, or an invitation to choose, and opens a sheet with those
 * that fit. The choice itself belongs to the parent, which gets it through onChoose and hands it
 * back as `chosen`; only whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import type { UserVoucher } from './records';
import { VoucherSheet } from './VoucherSheet';

interface Props {
  vouchers: UserVoucher[];
  chosen: UserVoucher | null;
  /** Nothing: the order uses none. */
  onChoose(voucher: UserVoucher | null): void;
}

/** The voucher that an order uses. Whoever has none for it sees nothing. */
export function VoucherPicker({ vouchers, chosen, onChoose }: Props) {
  // Stands above the early return, since hooks must run in the same order at each render.
  const [isChoosing, setChoosing] = useState(false);
  // Both must hold: an active voucher for lending is left out, and so is a pending one for swaps.
  // The sheet gets this list, not the whole one.
  const usable = vouchers.filter(({ type, status }) => type === 'swap' && status === 'active');
  if (usable.length === 0) return null;
  const named = chosen?.title ?? translate('voucher_choose');
  return (
    <View style={styles.line}>
      <VText color="text500">{translate('voucher')}</VText>
      <Pressable
        testID="choose-voucher"
        role="button"
        aria-label={`${beforeValue(translate('voucher'))}${named}`}
        onPress={() => setChoosing(true)}
        style={[tallTarget(20), styles.value]}
      >
        <VText bold align="right" color={chosen ? undefined : 'primaryA'} style={styles.name}>
          {named}
        </VText>
        <Icon icon="chevron-right" size={16} color="primaryA" />
      </Pressable>
      {isChoosing && (
        <VoucherSheet vouchers={usable} chosen={chosen} onChoose={onChoose} onClose={() => setChoosing(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  value: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
