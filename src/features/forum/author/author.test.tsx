/*
 * Renders the author page with its real features against a server that is played, once with an
 * author in the address and once without. Both look at what stands on the screen and at the
 * address that was asked for.
 */
import { screen, waitFor, within } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { examplePost } from '../posts/example';
import { default as AuthorPage, features } from '.';

const open = (params: Record<string, string>) => renderApp(<AuthorPage match={{ params }} />, ...(features ?? []));
/**
 * Gives the first request for an author's posts with its query, or undefined while there is none.
 */
const asked = () => server.requests.map(({ path }) => path).find(path => path.includes('by_author'));

test("an author's page counts and lists what they wrote, beside what most people read", async () => {
  const posts = [examplePost({ id: 7, author_name: 'linh' })];
  server.answers('/api/v1/posts/by_author', { posts, meta: { total_items: 41, total_pages: 1 } });
  server.answers(
    '/api/v1/posts/top_posts',
    [4, 5, 6].map(id => examplePost({ id })),
  );
  open({ author: 'linh' });
  expect(await screen.findByText('Post 7')).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'linh' })).toBeOnTheScreen();
  // The number comes from the meta of the answer, not from the rows: one post is listed, and 41
  // are counted.
  expect(screen.getByText('Posts: 41')).toBeOnTheScreen();
  expect(asked()).toContain('author_name=linh');
  // The top posts have a request of their own, which may be answered after the author's list.
  await waitFor(() => expect(screen.getAllByTestId('top-post')).toHaveLength(3));
  const top = within(screen.getByTestId('top-posts'));
  // getAllByText throws when it finds nothing, so each of the places 1, 2 and 3 must be there. The
  // search stays within the top posts, since a digit may stand elsewhere on the page.
  expect(['1', '2', '3'].map(place => top.getAllByText(place))).toHaveLength(3);
});

test('without an author stands what the operator wrote', async () => {
  server.answers('/api/v1/posts/by_author', { posts: [], meta: { total_items: 0, total_pages: 0 } });
  open({});
  expect(await screen.findByRole('heading', { name: 'vantorix' })).toBeOnTheScreen();
  // The heading needs only the parameters and can stand before the request has gone out, hence the
  // wait.
  await waitFor(() => expect(asked()).toContain('author_name=vantorix'));
});
