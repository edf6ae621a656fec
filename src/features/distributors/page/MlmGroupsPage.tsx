import { StyleSheet, View } from 'react-native';
import type { RouteMatch } from '@/core/location/records';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { Box } from '@/ui/kit/Box';
import { GroupBody } from './GroupBody';
import { nameOfGroup } from './groups';
import { MlmGroupsNavigation } from './MlmGroupsNavigation';

/** The older layout: one group at a time, in one panel. */
export const MlmGroupsPage = ({ match }: { match: RouteMatch }) => (
  <Container>
    <View style={styles.page}>
      <UnseenHeading>{nameOfGroup(match.params.group)}</UnseenHeading>
      <Box size="lg" backgroundColor="white" style={styles.panel}>
        <MlmGroupsNavigation group={match.params.group} />
        <GroupBody match={match} />
      </Box>
    </View>
  </Container>
);

const styles = StyleSheet.create({ page: { paddingVertical: 24 }, panel: { gap: 24 } });
