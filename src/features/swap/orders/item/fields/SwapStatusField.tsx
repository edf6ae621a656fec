/*
 * Shows the status of an order and, at the other end of the row, when it was opened or closed. The
 * tab and the status together decide which of the two times is told; where neither fits, the label
 * stands alone.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { TAB_STATUSES } from '@/core/market/records';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { SwapOrder } from '../../records';
import { SwapOrderStatusLabel } from '../../SwapOrderStatusLabel';
import { isPartlyDone } from '../../standing';
import { ItemField } from './ItemField';

interface Props {
  swap: SwapOrder;
  /** The tab of the history that it stands in; none in the list of open orders, which holds both kinds. */
  tabStatus?: string;
}

/**
 * Takes seconds, not milliseconds, and writes the local time without the year.
 */
const time = (unixSeconds: number) => dayjs.unix(unixSeconds).format('DD/MM HH:mm');

/**
 * Without a tab, a filled order tells when it closed and any other when it opened. In a tab other
 * than the opening one, an order that is not filled gets false: its filled_at_timestamp is still 0
 * and would read as a day in 1970.
 */
function timeText({ swap: { status, created_at_timestamp, filled_at_timestamp }, tabStatus }: Props) {
  const isFilled = status === 'filled';
  if (tabStatus === TAB_STATUSES.opening || (!tabStatus && !isFilled))
    return `${beforeValue(translate('swap_history_open_at'))}${time(created_at_timestamp)}`;
  return isFilled && `${beforeValue(translate('swap_history_close_at'))}${time(filled_at_timestamp)}`;
}

/**
 * A rejected order of which a part was exchanged is labelled partial_filled, not rejected.
 */
export function SwapStatusField(props: Props) {
  const { order_type, status } = props.swap;
  const moment = timeText(props);
  return (
    <View style={styles.row}>
      <ItemField label={translate('status')}>
        <SwapOrderStatusLabel
          status={isPartlyDone(props.swap) ? 'partial_filled' : status}
          isWaiting={order_type === 'limit' && status === 'executing'}
        />
      </ItemField>
      {moment && <VText type="l4">{moment}</VText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
});
