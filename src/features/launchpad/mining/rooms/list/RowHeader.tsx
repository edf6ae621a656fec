/*
 * Gives the headings of the rooms table, five columns on large screens and three on others. Their
 * order and widths repeat those of the room rows, so a change to either must be made in both or
 * the columns no longer line up.
 */
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';

export const RowHeader = ({ isLgScreen }: { isLgScreen: boolean }) =>
  isLgScreen ? (
    <VTable.Row>
      <VTable.Head first>#</VTable.Head>
      <VTable.Head>ID</VTable.Head>
      <VTable.Head flex={3}>{translate('room_reward')}</VTable.Head>
      <VTable.Head flex={3}>{translate('room_members')}</VTable.Head>
      <VTable.Head flex={2} last>
        {translate('action')}
      </VTable.Head>
    </VTable.Row>
  ) : (
    <VTable.Row>
      <VTable.Head flex={0.9} first>
        {translate('room_members')}
      </VTable.Head>
      <VTable.Head>{translate('room_reward')}</VTable.Head>
      <VTable.Head flex={0.9} last>
        {translate('action')}
      </VTable.Head>
    </VTable.Row>
  );
