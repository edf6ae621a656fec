/*
 * Loads the offer named in the address and frames it with a title and the way back to its details.
 * Until the offer is there, the title is a general one. A 404 is passed on as not found, apart
 * from other errors.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { useLoadMissionOffer } from '../../offer-details';
import { StartMission } from './StartMission';

export function StartMissionPage({ match }: Pick<PageProps, 'match'>) {
  // Only a missing parameter becomes '0'; an empty text would stay as it is.
  const id = String(match.params.missionOfferId ?? 0);
  const { offer, loading, error, load } = useLoadMissionOffer(id);
  return (
    <ContainerCompact testID="start-mission">
      <PageHead
        title={offer?.title ?? translate('mission_offer')}
        back={{ type: 'root.missionOfferDetails', payload: { id } }}
      />
      <View style={styles.page}>
        <StartMission
          offer={offer}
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
