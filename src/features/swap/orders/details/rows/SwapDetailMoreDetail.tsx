/*
 * Keeps an order's times and reference folded away below a button that opens and closes them. One
 * flag drives the fold, the button's words and the turn of its arrow, so the three can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Collapse } from '@/ui/classic/Collapse';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Facts } from '@/ui/shared/Facts';
import type { SwapOrder } from '../../records';
import { OrderRow } from './OrderRow';

/** Its times and its reference, for whoever wants to know. */
export function SwapDetailMoreDetail({ order }: { order: SwapOrder }) {
  // Starts closed, and is forgotten when the component is unmounted.
  const [showMoreDetail, setShowMoreDetail] = useState(false);
  // `filled_at_timestamp` is compared with 0 below instead of being tested by itself: an unfilled
  // order's 0 would otherwise be handed to React as a child, and React Native fails on a number
  // outside a text element.
  const { ref, created_at_timestamp, filled_at_timestamp } = order;
  return (
    <View style={styles.more}>
      <Collapse open={showMoreDetail}>
        <Card>
          <Facts>
            <OrderRow label={translate('start_time')}>{formatDateTime(created_at_timestamp)}</OrderRow>
            {filled_at_timestamp > 0 && (
              <OrderRow label={translate('executed_time')}>{formatDateTime(filled_at_timestamp)}</OrderRow>
            )}
            <OrderRow label={translate('investment_ref')}>
              <CopiableArea noBorder sm value={ref} name={translate('investment_ref')} />
            </OrderRow>
          </Facts>
        </Card>
      </Collapse>
      <Button
        fullWidth
        type="light"
        backgroundColor="violettwo100"
        titleProps={{ color: 'text900' }}
        title={translate(showMoreDetail ? 'swap_detail_show_less' : 'swap_detail_show_more')}
        right={<Icon icon="down-open-big" size={20} rotate={showMoreDetail ? 180 : 0} color="text900" />}
        onPress={() => setShowMoreDetail(!showMoreDetail)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ more: { marginBottom: 12 } });
