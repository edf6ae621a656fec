/*
 * Lays out an offer: facts first, then a part that depends on the reader. The owner's part stands
 * above the texts, the way to take part below them. That way in is keyed by the offer's id, so its
 * state starts afresh with another offer.
 */
import { View } from 'react-native';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import type { MissionOffer } from '../records';
import { OfferFacts } from './OfferFacts';
import { OfferTexts } from './OfferTexts';
import { OwnOffer } from './owner/OwnOffer';
import { TakePart } from './tasker/TakePart';

/** Those who might do it see the way in, who offers it sees who wants to. */
function Details({ offer, isOwn }: { offer?: MissionOffer; isOwn: boolean }) {
  if (!offer) return null;
  return (
    <View>
      <OfferFacts offer={offer} isOwn={isOwn} />
      {isOwn && <OwnOffer offer={offer} />}
      <OfferTexts offer={offer} />
      {!isOwn && <TakePart key={offer.id} offer={offer} />}
    </View>
  );
}

export const MissionOfferDetails = withSimpleLoading(Details, {
  skeleton: <Skeleton rows={6} rowHeight={44} />,
  isPage: true,
});
