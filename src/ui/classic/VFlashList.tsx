import { FastList } from '@/platform/FastList';
import type { VFlashListProps } from '../base/listProps';

export type { VFlashListProps } from '../base/listProps';

/** A list for long data. */
export const VFlashList = <Item,>({
  data,
  renderItem,
  keyExtractor,
  refreshControl,
  testID,
}: VFlashListProps<Item>) => (
  <FastList
    testID={testID}
    data={data}
    renderItem={renderItem}
    keyExtractor={keyExtractor}
    refreshControl={refreshControl}
    keyboardShouldPersistTaps="handled"
  />
);
