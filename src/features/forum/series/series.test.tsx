/*
 * Opens the page of a series with the page's own features, then gives it another id while the
 * store stays the same. It checks the posts on screen and that each series was asked for once.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { examplePost } from '../posts/example';
import { features, default as SeriesPage } from './page';

/**
 * Wants digits between "post_series/" and "/posts", so the request for the list of all series is
 * not counted.
 */
const asked = () => server.requests.map(({ path }) => path).filter(path => /post_series\/\d+\/posts/.test(path));

test('a series is asked for once, and another one when the address names it', async () => {
  const series = { slug: 'a', image_url: '/a.png', published_posts_count: 2 };
  server.answers('/api/v1/post_series', { post_series: [{ ...series, id: 12, name: 'First steps' }] });
  server.answers('/api/v1/post_series/12/posts', { posts: [examplePost({ id: 1 })] });
  // Series 13 is missing from the list above, yet its posts load without an error, so the page
  // shows them and does not call it gone.
  server.answers('/api/v1/post_series/13/posts', { posts: [examplePost({ id: 2 })] });
  const { store, rerender } = renderApp(<SeriesPage match={{ params: { id: '12' } }} />, ...(features ?? []));
  expect(await screen.findByText('Post 1')).toBeOnTheScreen();
  // The name comes from the list of all series, a request apart from the posts, so it is awaited
  // separately.
  expect(await screen.findByRole('heading', { name: 'First steps', level: 1 } as object)).toBeOnTheScreen();
  expect(asked()).toEqual(['/api/v1/post_series/12/posts?label=&page=1']);

  // The posts of series 12 are still in this store; they must not show under the new id.
  rerender(
    <Provider store={store}>
      <SeriesPage match={{ params: { id: '13' } }} />
    </Provider>,
  );
  expect(await screen.findByText('Post 2')).toBeOnTheScreen();
  expect(screen.queryByText('Post 1')).toBeNull();
  await waitFor(() => expect(asked()).toHaveLength(2));
});
