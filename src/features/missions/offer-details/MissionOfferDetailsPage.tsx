/*
 * Shows one offer, chosen by the id in the route. The loading hook hands over the offer, whether
 * it is the viewer's own, and the state of the request; the page turns these into a header and
 * passes the rest down to the details. The way back depends on isOwn: to the owner's list or to
 * the offers at large.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { ownOffers } from '../ownOffers';
import { MissionOfferDetails } from './MissionOfferDetails';
import { useLoadMissionOffer } from './useLoadMissionOffer';

export function MissionOfferDetailsPage({ match }: Pick<PageProps, 'match'>) {
  // The id is made a string first, so that the hook gets one type whatever the route holds.
  const { offer, isOwn, loading, error, load } = useLoadMissionOffer(String(match.params.id));
  return (
    <ContainerCompact testID="mission-offer-details">
      {/* The phone's header has no room for what somebody calls their mission. */}
      <PageHead
        title={(!isNativeApp && offer?.title) || translate('mission_offer')}
        back={isOwn ? ownOffers : { type: 'root.missionOffers' }}
      />
      <View style={styles.page}>
        <MissionOfferDetails
          {...{ offer, isOwn }}
          loading={loading}
          loaded={offer !== undefined}
          error={error?.message}
          notFound={error?.status === 404}
          onReload={load}
        />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
