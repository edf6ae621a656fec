import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Icon } from '@/ui/classic/Icon';
import { Card } from '@/ui/kit/Card';
import { Chips } from '@/ui/kit/Chips';
import { VText } from '@/ui/kit/VText';
import {
  downloadMerchantCharges,
  loadMerchantCharges,
  setSelectedTimeline,
  subscribeMerchantCharges,
  unsubscribeMerchantCharges,
} from '../actions';
import type { Timeline } from '../records';
import { merchantDashboard } from '../slice';
import { ChargeHistoryList } from './ChargeHistoryList';

const timelines: Timeline[] = ['7d', '30d', '90d'];

/** What came in, live: a customer who has paid need not wait until somebody looks again. */
export function ChargeHistorySection() {
  const dispatch = useDispatch();
  const { selectedTimeline: timeline, merchantCharges, loading, meta, error } = useSelector(merchantDashboard.select);
  const load = ({ page }: { page?: number }) => void dispatch(loadMerchantCharges({ timeline, page }));
  useLiveList({ subscribe: subscribeMerchantCharges, unsubscribe: unsubscribeMerchantCharges, reload: load });
  return (
    <Card testID="charge-history" style={styles.section}>
      <View style={styles.head}>
        <VText heading={2} type="h6">
          {translate('payments')}
        </VText>
        <Icon
          icon="download"
          size={20}
          accessibilityLabel={translate('download')}
          onClick={() => dispatch(downloadMerchantCharges({ timeline }))}
        />
      </View>
      <VText color="text600">{translate('merchant_check_amount')}</VText>
      <Chips
        items={timelines.map(one => ({ value: one, label: translate(`merchant_timeline_${one}`) }))}
        value={timeline}
        onChange={selectedTimeline => dispatch(setSelectedTimeline({ selectedTimeline }))}
      />
      <ChargeHistoryList {...{ merchantCharges, loading, meta, error }} filters={{ timeline }} onLoad={load} />
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
