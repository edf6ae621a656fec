/*
 * Turns the route's parameters into one group and builds the page from it: head, tabs and posts.
 * "all" gets the start page with its own head, the others a title with a way back to the start.
 * The posts are keyed by group, so a change of group mounts them anew and no paging or scroll
 * state carries over.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { setTranslated } from '@/core/env';
import { getStore } from '@/core/store';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { later } from '@/ui/shared/later';
import { getPostGroupToParams, groupLabel } from '../posts';
import { ForumHomeView } from './ForumHomeView';
import { GroupPosts } from './GroupPosts';
import { GroupTabs } from './GroupTabs';
import { groupOfPage } from './groupOfPage';
import { StartHead } from './StartHead';

/**
 * Fetched when first shown, so other groups do not load this code. View and banners are requested
 * together to save a round trip.
 */
const FendaraLandingView = later(async () => {
  const [{ FendaraLandingView: view }, { bannersFeature }] = await Promise.all([
    import('../fendara'),
    import('@/features/home/banners'),
  ]);
  // Awaited before the view is handed out, because its banners need their feature in the store at
  // the first drawing.
  await getStore()?.addFeature(bannersFeature);
  return view;
});

/** The forum, or one group of its posts. */
export function ForumPage({ match: { params } }: Pick<PageProps, 'match'>) {
  const { mode, alias } = params;
  const group = groupOfPage(params);
  // The front door itself has no name of its own.
  useEffect(() => {
    if (isNativeApp) setTranslated(translate('forum'));
  }, []);
  // Follows the group alone: it logs once on opening and again when the group changes, not at
  // every redraw.
  useEffect(() => sendEventLog('view_forum_home', { location: mode, tab: alias }), [group]);
  return (
    <Container>
      {group === 'all' ? (
        <StartHead />
      ) : (
        <PageHead isLong title={groupLabel(group)} back={getPostGroupToParams('all')} />
      )}
      <VerticalLayout itemSpacing="lg">
        <GroupTabs group={group} />
        <Posts key={group} group={group} />
      </VerticalLayout>
    </Container>
  );
}

/**
 * "all" and "fendara" have views of their own; any other name is taken as a group with a plain
 * list.
 */
function Posts({ group }: { group: string }) {
  if (group === 'all') return <ForumHomeView />;
  return group === 'fendara' ? <FendaraLandingView /> : <GroupPosts group={group} />;
}
