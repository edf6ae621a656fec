/*
 * Shows a trail of two links above a post, from the forum's start page to the post's group. Both
 * are drawn by the same small component, which adds an arrow after a link unless it is the last.
 */
import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostGroupToParams, groupLabel } from '../posts';
import type { ForumPost } from '../posts/records';

/**
 * One constant serves both the check that the route is built and the first link, so the two can't
 * drift apart.
 */
const forum: RouteAction = { type: 'root.forum', payload: { mode: 'forum', alias: '' } };

/** Where the post stands in the forum. */
export function Breadcrumbs({ post: { group } }: { post: Pick<ForumPost, 'group'> }) {
  // A post without a group has no second step to show, and without a forum page the links would
  // lead nowhere, so the whole trail is left out.
  if (!group || !isBuilt(forum.type, forum.payload)) return null;
  return (
    <View testID="forum-breadcrumbs" style={styles.row}>
      <Breadcrumb to={forum}>{translate('home_page')}</Breadcrumb>
      <Breadcrumb testID={group} to={getPostGroupToParams(group)} isLast>
        {groupLabel(group)}
      </Breadcrumb>
    </View>
  );
}

interface BreadcrumbProps {
  to: RouteAction;
  isLast?: boolean;
  testID?: string;
  children: string;
}

const Breadcrumb = ({ to, isLast, testID, children }: BreadcrumbProps) => (
  <>
    <RootLink variant="base" to={to} testID={testID}>
      <VText size={14} numberOfLines={1}>
        {children}
      </VText>
    </RootLink>
    {!isLast && <Icon icon="right-open-big" size={14} />}
  </>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
