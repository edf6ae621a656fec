import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useSection } from '@/ui/base/useSection';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CareersListContainer } from '../CareersListContainer';

export function CareersView() {
  const jobs = useSection('career-list-container');
  return (
    <Container testID="careers">
      <View style={styles.opening}>
        <VText heading={PAGE_HEADING} type="h2" align="center">
          {translate('cano_h1_careers')}
        </VText>
        <VText type="l2" color="text600" align="center">
          {translate('join_our_team_description')}
        </VText>
        <Button title={translate('careers_see_positions')} onPress={jobs.goThere} />
        <VText type="l2" color="text600" align="center">
          {translate('careers_how_to_apply')}
        </VText>
      </View>
      <View {...jobs.place} style={styles.list}>
        <CareersListContainer />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  opening: { alignSelf: 'center', alignItems: 'center', maxWidth: 640, gap: 16, paddingTop: 40, paddingBottom: 24 },
  list: { paddingTop: 16, paddingBottom: 48 },
});
