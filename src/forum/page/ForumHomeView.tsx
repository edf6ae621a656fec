import { useServerEnv } from '@/core/env';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { PinnedPosts } from '../pinned';
import { PostSeriesSection } from '../series';
import { ForumGroupSection } from './ForumGroupSection';
import { hasArtuvoPosts } from './groupItems';

/** The forum's start page: something of everything. */
export const ForumHomeView = () => (
  <VerticalLayout itemSpacing="xxxl">
    <PinnedPosts />
    <ForumGroupSection postGroup="news" />
    <ForumGroupSection postGroup="discussion" />
    <ForumGroupSection postGroup="game" />
    <ForumGroupSection postGroup="knowledge" />
    <PostSeriesSection />
    <ForumGroupSection postGroup="blog" />
    <ForumGroupSection postGroup="announcement" />
    {hasArtuvoPosts(useServerEnv('locale')) && <ForumGroupSection postGroup="artuvo" />}
  </VerticalLayout>
);
