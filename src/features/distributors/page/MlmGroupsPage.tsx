/*
 * Puts the head of a group above a panel with the navigation and the body. The three take the
 * group from the same `match`, so a choice in the navigation reaches the others as a new address.
 */
import { StyleSheet } from 'react-native';
import type { RouteMatch } from '@/core/location/records';
import { Container } from '@/ui/base/Container';
import { Box } from '@/ui/kit/Box';
import { GroupBody } from './GroupBody';
import { GroupHead } from './GroupHead';
import { MlmGroupsNavigation } from './MlmGroupsNavigation';

/** The older layout: one group at a time, in one panel. */
export const MlmGroupsPage = ({ match }: { match: RouteMatch }) => (
  <Container>
    <GroupHead group={match.params.group} />
    <Box size="lg" backgroundColor="white" style={styles.panel}>
      <MlmGroupsNavigation group={match.params.group} />
      <GroupBody match={match} />
    </Box>
  </Container>
);

const styles = StyleSheet.create({ panel: { gap: 24 } });
