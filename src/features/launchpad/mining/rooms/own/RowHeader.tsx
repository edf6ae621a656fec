/*
 * Draws the header of the own room's table.
 */
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';

/**
 * Columns, their order and their flex values have to match the cells in YourRoom, or headings
 * would stand over the wrong data. Without the picture column, ID becomes the first one.
 */
export const RowHeader = ({ isLgScreen }: { isLgScreen: boolean }) => (
  <VTable.Row>
    {isLgScreen && <VTable.Head first>#</VTable.Head>}
    <VTable.Head first={!isLgScreen}>ID</VTable.Head>
    {isLgScreen && (
      <>
        <VTable.Head flex={2}>{translate('room_reward')}</VTable.Head>
        <VTable.Head flex={2}>{translate('room_newbie')}</VTable.Head>
        <VTable.Head flex={2}>{translate('room_veteran')}</VTable.Head>
      </>
    )}
    <VTable.Head flex={2}>{translate('room_members')}</VTable.Head>
    <VTable.Head flex={2} align="center" last>
      {translate('action')}
    </VTable.Head>
  </VTable.Row>
);
