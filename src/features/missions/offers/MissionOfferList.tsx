/*
 * Turns the loaded state into rows, or into a notice when there are none. withLoading wraps it and
 * is given the loading fields and onLoad along with the offers.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { MissionOffer } from '../records';
import { MissionOfferItem } from './MissionOfferItem';

interface Props extends LoadedList {
  missionOffers: Record<string, MissionOffer>;
  missionOfferIds: number[];
}

/**
 * An empty list without meta, or with an error, gets no notice.
 */
export const MissionOfferList = withLoading({ displayWhileLoading: true, verticalItemSpacing: 'none' })(
  ({ missionOffers, missionOfferIds, meta, error }: Props) => {
    // Before the first answer nobody knows whether there are any.
    if (missionOfferIds.length === 0) return meta && !error && <EmptyBox title={translate('no_mission_offers')} />;
    // The ids set the order; an id without a record renders nothing.
    return missionOfferIds.map(id => {
      const offer = missionOffers[id];
      return offer && <MissionOfferItem key={id} offer={offer} />;
    });
  },
);
