/*
 * Lists the given vouchers in a bottom sheet, each with its least order, its greatest cashback and
 * its end. One press both reports the choice and closes the sheet. Nothing is filtered here, so
 * the caller must pass only vouchers that fit the order.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Voucher } from '@/ui/kit/Voucher';
import { VText } from '@/ui/kit/VText';
import { inUsdt } from '../inUsdt';
import type { UserVoucher } from './records';

interface Props {
  vouchers: UserVoucher[];
  chosen: UserVoucher | null;
  onChoose(voucher: UserVoucher | null): void;
  onClose(): void;
}

/** The vouchers that an order can use, each with its terms. */
export const VoucherSheet = ({ vouchers, chosen, onChoose, onClose }: Props) => (
  <BottomSheet
    ref={useSheet(true)}
    testID="vouchers"
    title={translate('voucher_choose')}
    scroll
    animation={!isTestEnv}
    onClose={onClose}
  >
    <View style={styles.list}>
      {vouchers.map(voucher => {
        // Compared by id, so the mark survives a reload that brings new objects for the same
        // vouchers. With nothing chosen the right side is undefined and no voucher matches.
        const isChosen = voucher.id === chosen?.id;
        return (
          <Voucher
            key={voucher.id}
            testID={`voucher-${voucher.id}`}
            size="sm"
            btnTitle={translate(isChosen ? 'voucher_leave' : 'voucher_use')}
            onPress={() => {
              // The button of the chosen voucher takes it back: if 7 is chosen, pressing 7 reports
              // null, while pressing 9 reports voucher 9 in its place.
              onChoose(isChosen ? null : voucher);
              onClose();
            }}
          >
            <VText bold>{voucher.title}</VText>
            <VText type="l4" color="text500">
              {translate('voucher_terms', {
                least: inUsdt(voucher.min_volume_usdt),
                most: inUsdt(voucher.max_cashback_usdt),
              })}
            </VText>
            <VText type="l4" color="text500">
              {translate('voucher_until', { time: formatDateTime(voucher.expired_at_timestamp) })}
            </VText>
          </Voucher>
        );
      })}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
