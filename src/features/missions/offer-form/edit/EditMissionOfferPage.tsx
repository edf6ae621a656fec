/*
 * Takes the offer's id from the address for the way back and for the loader of the edit form.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { MissionOfferEditLoader } from './MissionOfferEditLoader';

export function EditMissionOfferPage({ match }: Pick<PageProps, 'match'>) {
  // As text it fits the loader's comparison with String(data?.id). It is the loader's key too, so
  // another id starts a fresh loader that holds no earlier offer.
  const id = String(match.params.id);
  return (
    <ContainerCompact testID="edit-mission-offer">
      <PageHead title={translate('mission_offer_edit')} back={{ type: 'root.missionOfferDetails', payload: { id } }} />
      <View style={styles.page}>
        <MissionOfferEditLoader key={id} id={id} />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
