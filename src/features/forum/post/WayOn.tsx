/*
 * Offers two ways on from a missing post: a button to the global search, and a list of five posts
 * from all groups under a title that links to the forum's start page. Meta details and pagination
 * are switched off to keep the list short.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams } from '../posts';
import { LearningAnnouncementsPostsList, SectionTitle } from '../posts-list';

/** For whoever came for a post that isn't there: the search, and what there is to read. */
export function WayOn() {
  const stateGo = useStateGo();
  return (
    <View style={styles.ways}>
      <Button fullWidth title={translate('search_everything')} onPress={() => stateGo({ type: 'root.globalSearch' })} />
      <Box backgroundColor="white" padding="4x">
        <RootLink isTarget variant="none" to={getPostGroupToParams('all')}>
          <SectionTitle level={2}>{translate('post_gone_newest')}</SectionTitle>
        </RootLink>
        <LearningAnnouncementsPostsList postGroup="all" perPage={5} hideMeta hidePagination />
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({ ways: { gap: 12 } });
