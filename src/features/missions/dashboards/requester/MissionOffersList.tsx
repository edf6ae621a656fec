import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { MissionOffer } from '../../records';
import { RequesterMissionOfferItem } from './RequesterMissionOfferItem';

interface Props extends LoadedList {
  offers: Record<number, MissionOffer>;
  offerIds: number[];
}

export const MissionOffersList = withLoading({ displayWhileLoading: true, verticalItemSpacing: 'none' })(
  ({ offers, offerIds, meta, loading, error, onLoad }: Props) => {
    const isEmpty = offerIds.length === 0;
    // The last one of this page was deleted, and other pages have more.
    useUpdate(() => {
      if (isEmpty && !loading && (meta?.total_pages ?? 0) > 1) onLoad({});
    }, [isEmpty]);
    // Before the first answer nobody knows whether there are any.
    if (isEmpty) return meta && !loading && !error && <EmptyBox title={translate('no_mission_offers')} />;
    return offerIds.map(id => {
      const offer = offers[id];
      return offer && <RequesterMissionOfferItem key={id} offer={offer} isBusy={loading === true} />;
    });
  },
);
