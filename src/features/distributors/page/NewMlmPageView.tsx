/*
 * Draws a row of tabs above the body of the chosen group, with recent stories at the side of the
 * courses for somebody logged in. Pressing a tab dispatches `stateGo`, and the group in the new
 * address then selects the tab, the head and the body.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RouteMatch } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { VText } from '@/ui/kit/VText';
import { WithSide } from '../WithSide';
import { GroupBody } from './GroupBody';
import { GroupHead } from './GroupHead';
import { allGroups, type MlmGroup, nameOfGroup, openGroups } from './groups';
import { LaeSharingHomePageContainer } from './sharings/LaeSharingHomePageContainer';

/** The newer layout: all groups are in reach. */
export function NewMlmPageView({ match }: { match: RouteMatch }) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  // An address without a group means the courses. The default is written back into the params for
  // `GroupBody`, so that it agrees with the head and the tabs.
  const { group = 'learn-and-earn' } = match.params as { group?: MlmGroup };
  // Tabs are known by their position in this list, so `currentTab` and `onChangeTab` must both use
  // it.
  const shown = isLoggedIn ? allGroups : openGroups;
  return (
    <Container>
      <GroupHead group={group} />
      <View style={styles.page}>
        <UnderlineTab
          hasBorder
          layout="flex-start"
          tabs={shown.map(one => ({ name: nameOfGroup(one), testID: `mlm-${one}` }))}
          currentTab={shown.indexOf(group)}
          onChangeTab={at => void dispatch(stateGo({ type: 'root.mlm', payload: { group: shown[at] } }))}
        />
        <WithSide side={isLoggedIn && group === 'learn-and-earn' && <Stories />}>
          <GroupBody match={{ ...match, params: { ...match.params, group } }} />
        </WithSide>
      </View>
    </Container>
  );
}

const Stories = () => (
  <>
    <VText type="h4" heading={2}>
      {translate('lae_recent_stories')}
    </VText>
    <LaeSharingHomePageContainer />
  </>
);

const styles = StyleSheet.create({ page: { gap: 16 } });
