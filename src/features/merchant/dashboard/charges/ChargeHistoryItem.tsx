import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { MerchantCharge } from '../../payment/records';
import { ChargeAmount, ChargeStatus } from '../../shared';

/** One payment. Whether the money is there stands beside the amount. */
export const ChargeHistoryItem = memo(function ChargeHistoryItem({
  merchantCharge,
}: {
  merchantCharge: MerchantCharge;
}) {
  const stateGo = useStateGo();
  const { id, ref, status, description, created_at_timestamp } = merchantCharge;
  return (
    <View testID={`charge-${ref}`} style={styles.item}>
      <View style={styles.line}>
        <ChargeAmount charge={merchantCharge} />
        <Icon isImage imagePath="/coins/" icon="usdt" size={24} />
      </View>
      <View style={styles.line}>
        <CopiableArea value={ref} noBorder fitContent sm />
        <ChargeStatus status={status} />
      </View>
      {description && <VText>{`${translate('description')}: ${description}`}</VText>}
      <View style={styles.line}>
        <VText type="l4" color="text500">
          {formatDateTime(created_at_timestamp)}
        </VText>
        <Button
          type="light"
          size="small"
          title={translate('view_details')}
          onPress={() => stateGo({ type: 'root.merchantChargeDetails', payload: { id } })}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
