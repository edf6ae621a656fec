/*
 * Turns sharing ids and the records they point to into the items that the current reader may see.
 * The inner component draws what it is given, while withLoadMore wraps it for the paging.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { isShownTo } from '@/core/discussions';
import { selectCurrentUserName } from '@/core/session';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { type GrowingList, withLoadMore } from '@/ui/shared/withLoadMore';
import { SharingItem } from './item/SharingItem';
import type { LessonSharings } from './slice';

type Props = GrowingList & Pick<LessonSharings, 'sharings' | 'sharingIds'>;

function Sharings({ sharings, sharingIds }: Props) {
  const reader = useSelector(selectCurrentUserName);
  // The ids set the order, and an id without a record is skipped: ids 3 and 5 with only 5 stored
  // give one item. The reader's name then decides what remains.
  const shown = useMemo(
    () => sharingIds.flatMap(id => sharings[id] ?? []).filter(isShownTo(reader)),
    [sharings, sharingIds, reader],
  );
  // Also reached when there are records but none is shown to this reader.
  if (shown.length === 0) return null;
  return (
    <VerticalLayout testID="sharings-list" itemSpacing="xl">
      {shown.map(sharing => (
        <SharingItem key={sharing.id} sharing={sharing} />
      ))}
    </VerticalLayout>
  );
}

/** What was written about a lesson, page after page. */
export const SharingsList = withLoadMore({ testID: 'load-more-sharings' })(Sharings);
