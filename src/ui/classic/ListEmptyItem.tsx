import { memo } from 'react';
import { translate } from '@/i18n/translate';
import { EmptyBox } from '../kit/EmptyBox';
import { VTable } from './VTable';

export interface ListEmptyItemProps {
  testID?: string;
  /** Why there is nothing. */
  text?: string;
}

/** The row of a table that has none. */
export const ListEmptyItem = memo(({ testID, text = translate('generic_empty') }: ListEmptyItemProps) => (
  <VTable.Row testID={testID}>
    <VTable.Data>
      <EmptyBox title={text} />
    </VTable.Data>
  </VTable.Row>
));
ListEmptyItem.displayName = 'ListEmptyItem';
