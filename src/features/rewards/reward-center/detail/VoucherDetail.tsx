/*
 * Shows one voucher with its promise, its period and its code, and offers to use it while it is
 * active. What using means is left to the useVoucherUse hook; this view only starts it and closes
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { STATUS, type UserVoucher } from '../../vouchers/records';
import { formatTime } from '../formatTime';
import { promiseOf } from '../promise';
import { useVoucherUse } from '../useVoucherUse';

interface Props {
  voucher?: UserVoucher;
  onClose(): void;
}

export function VoucherDetail({ voucher, onClose }: Props) {
  const { use, isRedeeming } = useVoucherUse();
  // Has to follow the hook above, because React needs the same hooks in each render, with or
  // without a voucher.
  if (!voucher) return null;
  return (
    <View style={styles.voucher}>
      <VText type="h5">{voucher.title}</VText>
      <VText>{promiseOf(voucher)}</VText>
      <Facts>
        <Fact label={translate('valid_from')}>{formatTime(voucher.started_at_timestamp)}</Fact>
        <Fact label={translate('reward_center_exp')}>{formatTime(voucher.expired_at_timestamp)}</Fact>
        <Fact label={translate('reward_center_placeholder')}>{voucher.code}</Fact>
      </Facts>
      {voucher.status === STATUS.ACTIVE && (
        <Button
          fullWidth
          title={translate('reward_center_use_now')}
          loading={isRedeeming}
          onPress={() => {
            use(voucher);
            // Closes right after the start, without waiting for an outcome.
            onClose();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ voucher: { gap: 16 } });
