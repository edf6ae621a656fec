import { memo } from 'react';
import { translate } from '@/i18n/translate';
import { Box } from './Box';
import { IconWithText } from './IconWithText';
import { DEFAULT_ICON_PROPS_24 } from './iconProps';
import { PlainText } from './PlainText';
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
      <Box size="xl" variant="white" noBorder alignItems="center">
        <IconWithText icon="empty" iconProps={DEFAULT_ICON_PROPS_24}>
          <PlainText color="muted">{text}</PlainText>
        </IconWithText>
      </Box>
    </VTable.Data>
  </VTable.Row>
));
ListEmptyItem.displayName = 'ListEmptyItem';
