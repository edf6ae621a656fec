/*
 * Stacks the start page: pinned posts, a first set of groups, the post series, and the remaining
 * groups.
 */
import { useServerEnv } from '@/core/env';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { PinnedPosts } from '../pinned';
import type { PostGroup } from '../posts/records';
import { PostSeriesSection } from '../series';
import { ForumGroupSection } from './ForumGroupSection';
import { homeGroups } from './homeSections';

/** The forum's start page: something of everything. */
export function ForumHomeView() {
  // The locale decides which groups appear. The two lists are split at the place where the series
  // stand, and keep their order.
  const [above, below] = homeGroups(useServerEnv('locale'));
  const section = (group: PostGroup) => <ForumGroupSection key={group} postGroup={group} />;
  return (
    <VerticalLayout itemSpacing="xxxl">
      <PinnedPosts />
      {above.map(section)}
      <PostSeriesSection />
      {below.map(section)}
    </VerticalLayout>
  );
}
