/*
 * Shows one group on the start page: a title that links to the group, a short list without paging,
 * and a link to the rest. The group decides the details: homeCount gives the length of the list,
 * "game" is laid out as thumbnails, and the title of "news" becomes the main heading in the phone
 * app, while the other titles stay at level 2.
 */
import { StyleSheet } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { Box } from '@/ui/kit/Box';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams, groupLabel } from '../posts';
import type { PostGroup } from '../posts/records';
import { Layouts, LearningAnnouncementsPostsList, SectionTitle } from '../posts-list';
import { homeCount } from './homeSections';
import { ViewAll } from './ViewAll';

interface Props {
  postGroup: PostGroup;
  /**
   * Left out, the link to the whole group is shown.
   */
  hideViewAll?: boolean;
}

/** The latest posts of a group, and the way to the others. */
export const ForumGroupSection = ({ postGroup, hideViewAll }: Props) => (
  <Box testID={`home-${postGroup}`} backgroundColor="white" padding="4x" style={styles.section}>
    <RootLink isTarget variant="none" testID="list-title" to={getPostGroupToParams(postGroup)}>
      <SectionTitle level={postGroup === 'news' && isNativeApp ? 1 : 2}>{groupLabel(postGroup)}</SectionTitle>
    </RootLink>
    <LearningAnnouncementsPostsList
      postGroup={postGroup}
      perPage={homeCount(postGroup)}
      itemLayout={postGroup === 'game' ? Layouts.THUMBNAIL : undefined}
      hideMeta
      hidePagination
      isTabAll
    />
    {!hideViewAll && <ViewAll postGroup={postGroup} />}
  </Box>
);

const styles = StyleSheet.create({ section: { gap: 12 } });
