/*
 * Shows the buys of one schedule under a heading. The outer component reads the history slice and
 * hands its parts, with a callback that dispatches `loadRecords`, to an inner list wrapped by
 * `withLoading`. The inner list draws one row per id, a card when there are none, or nothing after
 * an error.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import type { RecurringBuyRecord } from '../records';
import { loadRecords } from './actions';
import { RecurringBuyRecordItem } from './RecurringBuyRecordItem';
import {
  selectRecurringBuyHistoryState,
  selectRecurringBuyRecordsIds,
  selectRecurringBuyRecordsList,
  selectRecurringBuyRecordsListInfo,
} from './slice';

/** What the schedule of this page's address has bought so far, by the schedule's clock. */
export function RecurringBuyHistoryList({ timeZone }: { timeZone: string }) {
  const dispatch = useDispatch();
  const { loading, error } = useSelector(selectRecurringBuyHistoryState);
  const { meta } = useSelector(selectRecurringBuyRecordsListInfo);
  const recordsList = useSelector(selectRecurringBuyRecordsList);
  const recordIds = useSelector(selectRecurringBuyRecordsIds);
  return (
    <View style={styles.history}>
      <VText type="h5" heading={2}>
        {translate('buying_history')}
      </VText>
      <Records
        {...{ loading, error, meta, recordsList, recordIds, timeZone }}
        onLoad={(params = {}) => void dispatch(loadRecords(params))}
      />
    </View>
  );
}

interface RecordsProps extends LoadedList {
  recordIds: number[];
  recordsList: Record<string, RecurringBuyRecord | undefined>;
  timeZone: string;
}

const Records = withLoading({
  displayWhileLoading: false,
  // The schedule's id is taken from the route's params, not from a prop; the saga behind
  // `loadRecords` requests nothing without one.
  additionalFilterFromMatch: ({ params: { id } }) => ({ id }),
})(({ recordIds, recordsList, error, timeZone }: RecordsProps) => {
  // Checked before the empty case, so a failed load is not reported as a schedule that has bought
  // nothing.
  if (error) return null;
  if (recordIds.length === 0) return <NoneYet />;
  return (
    <View style={styles.records}>
      {recordIds.map(id => {
        // The ids carry the order and the map carries the facts; an id without a record draws
        // nothing.
        const record = recordsList[id];
        return record && <RecurringBuyRecordItem key={record.ref} {...{ record, timeZone }} />;
      })}
    </View>
  );
});

const NoneYet = () => (
  <Card>
    <EmptyBox title={translate('recurring_buy_schedule_history_empty')} />
  </Card>
);

const styles = StyleSheet.create({
  history: { gap: 12, minHeight: 160 },
  records: { gap: 8 },
});
