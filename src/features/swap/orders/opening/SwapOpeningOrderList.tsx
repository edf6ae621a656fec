/*
 * Draws a row for each of the newest refs, or a card that says there are none.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { DEFAULT_HISTORY_ITEM_PER_PAGE } from '../../quote/rules';
import { SwapOrderListItem } from '../SwapOrderListItem';

/** The newest of these orders, which come oldest first. */
export function SwapOpeningOrderList({ swapRefs = [] }: { swapRefs?: string[] }) {
  if (swapRefs.length === 0)
    return (
      <Card>
        <EmptyBox title={translate('generic_empty')} />
      </Card>
    );
  // The newest stand at the end, so the slice counts from there: with a limit of 2, [A, B, C]
  // becomes [C, B]. slice makes a copy, so reverse leaves the caller's array as it was.
  const newest = swapRefs.slice(-DEFAULT_HISTORY_ITEM_PER_PAGE).reverse();
  return (
    <View>
      {newest.map(ref => (
        <SwapOrderListItem key={ref} swapRef={ref} screen="openingOrders" />
      ))}
    </View>
  );
}
