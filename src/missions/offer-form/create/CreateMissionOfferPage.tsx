/*
 * The page for offering a new mission: a heading whose way back leads to the reader's own offers,
 * and the form, which takes no props and so handles its submitting without this page.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { ownOffers } from '../../ownOffers';
import { CreateMissionOfferForm } from './CreateMissionOfferForm';

export const CreateMissionOfferPage = () => (
  <ContainerCompact testID="create-mission-offer">
    <View style={styles.page}>
      <PageHead title={translate('create_mission_offer')} parent={ownOffers} />
      <CreateMissionOfferForm />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 16 } });
