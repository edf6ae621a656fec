import { isBuilt } from '@/navigation';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { SubmitAnArticleButton } from './SubmitAnArticleButton';
import { TopPosts } from './TopPosts';

/** Stands beside a list of posts: what most people read, and the way to write something oneself. */
export const ForumAside = () => (
  <VerticalLayout itemSpacing="xxl">
    <TopPosts />
    {isBuilt('root.submitPost') && <SubmitAnArticleButton />}
  </VerticalLayout>
);
