/*
 * Shows the one game that the address names and offers a way back to the list. The id from the
 * route starts the request, the slice supplies the result, and the tags for sharing follow
 * whichever item is in the store.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { setOwnHead } from '@/platform/ownHead';
import { ContainerCompact } from '@/ui/classic';
import { Skeleton } from '@/ui/shared';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { FeatureToggleGuard } from '../../FeatureToggleGuard';
import { loadGamehubItemPreview } from '../actions';
import { GamehubItemCard } from '../card/GamehubItemCard';
import type { GamehubItem } from '../records';
import { shareTags } from './shareTags';
import {
  selectGamehubItemPreview,
  selectGamehubItemPreviewError,
  selectGamehubItemPreviewLoading,
  selectGamehubItemPreviewMissing,
} from './slice';

/** One game, as a friend's link shows it. */
export function GamehubItemPreview({ match }: PageProps) {
  const dispatch = useDispatch();
  const { id = '' } = match.params;
  const item = useSelector(selectGamehubItemPreview);
  const load = () => void dispatch(loadGamehubItemPreview({ id }));
  // A link to another game can reach the page while it is open, so a new id loads again.
  useEffect(load, [id]);
  useEffect(() => {
    setOwnHead(shareTags(item));
    // The cleanup runs before the next item's tags are set and when the page is left, so no other
    // page keeps this game's tags.
    return () => setOwnHead([]);
  }, [item]);
  // The item counts as loaded only if its id matches the route: 298 from the server equals '298'
  // as text, while a game left from an earlier link doesn't and isn't taken for the one asked for.
  return (
    <FeatureToggleGuard feature="gamehub">
      <ContainerCompact>
        <PageHead title={translate('cano_h1_gamehub')} back={{ type: 'root.gamehub.items' }} />
        <Preview
          loading={useSelector(selectGamehubItemPreviewLoading)}
          error={useSelector(selectGamehubItemPreviewError)}
          notFound={useSelector(selectGamehubItemPreviewMissing)}
          onReload={load}
          loaded={String(item.id) === id}
          item={item as GamehubItem}
        />
      </ContainerCompact>
    </FeatureToggleGuard>
  );
}

/**
 * Without an index the card takes 0, so its cover isn't loaded lazily, and heading 2 lifts the
 * title above the card's usual level of 3.
 */
const Preview = withSimpleLoading(
  ({ item }: { item: GamehubItem }) => (
    <GamehubItemCard
      title={item.title}
      heading={2}
      content={item.description}
      path={item.path}
      coverImageUrl={item.cover_image_url}
      startDate={item.start_date}
      endDate={item.end_date}
    />
  ),
  { skeleton: <Skeleton rows={1} rowHeight={360} />, isPage: true },
);
