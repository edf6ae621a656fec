/*
 * Runs the section against prepared server answers and the posts' own store feature. It covers a
 * second visit with the same store, and a refusal.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { postsListFeature } from '@/features/forum/posts';
import type { ForumPost } from '@/features/forum/posts/records';
import { offerPages } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { HomePostsSection } from '.';

/**
 * A higher id gets an earlier time: post 2 has 1_799_999_998, post 1 has 1_799_999_999. The
 * expected order is therefore that of the answer, not one sorted by time.
 */
const post = (id: number): ForumPost => ({
  id,
  slug: `post-${id}`,
  title: `Post ${id}`,
  description: '',
  cover_image_url: '/cover.png',
  published_at_timestamp: 1_800_000_000 - id,
  group: 'news',
  likes_count: 0,
  comments_count: 0,
  is_game: false,
  author_name: '',
});
const titles = () => screen.queryAllByTestId('post-item-title').map(title => title.props.children);

// The offered pages outlive a single test, so they are emptied again.
afterEach(() => offerPages({}));

test('whoever comes back to the home page sees the latest posts once, and links only to pages that exist', async () => {
  offerPages({});
  server.answers('/api/v1/posts', { posts: [post(2), post(1)], meta: { next_page: null, total_items: 2 } });
  const { store, rerender } = renderApp(<HomePostsSection />, postsListFeature);
  await waitFor(() => expect(titles()).toEqual(['Post 2', 'Post 1']));
  expect(screen.queryByRole('link')).toBeNull();

  // The new key below mounts the section afresh under the old store. Posts 2 and 1 are already in
  // it and must not appear twice.
  server.answers('/api/v1/posts', { posts: [post(3), post(2), post(1)], meta: { next_page: null, total_items: 3 } });
  rerender(
    <Provider store={store}>
      <HomePostsSection key="again" />
    </Provider>,
  );
  await waitFor(() => expect(titles()).toEqual(['Post 3', 'Post 2', 'Post 1']));
});

test('without posts the whole block stays away', async () => {
  server.refuses('/api/v1/posts', 'Closed for an hour.');
  renderApp(<HomePostsSection />, postsListFeature);
  // The block is missing before the request too, so the test first waits until something was
  // asked.
  await waitFor(() => expect(server.requests).toHaveLength(1));
  expect(screen.queryByTestId('posts-section')).toBeNull();
});
