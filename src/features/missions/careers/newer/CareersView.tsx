/*
 * Builds a careers page with a heading, an introduction and, further down, the list of open
 * positions. The component holds no job data itself: CareersListContainer takes no props here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { useSection } from '@/ui/base/useSection';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CareersListContainer } from '../CareersListContainer';

export function CareersView() {
  // One object serves both ends: goThere is what the button calls, and place is spread on the View
  // around the list, so the two must come from the same call.
  const jobs = useSection('career-list-container');
  return (
    <Container testID="careers">
      <PageHead keepsTitles title={translate('cano_h1_careers')} />
      <View style={styles.opening}>
        <VText type="l2" color="text700">
          {translate('join_our_team_description')}
        </VText>
        <Button title={translate('careers_see_positions')} onPress={jobs.goThere} />
        <VText color="text600">{translate('careers_how_to_apply')}</VText>
      </View>
      <View {...jobs.place} style={styles.list}>
        <CareersListContainer />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  opening: { alignItems: 'flex-start', maxWidth: 720, gap: 16 },
  list: { paddingTop: 32 },
});
