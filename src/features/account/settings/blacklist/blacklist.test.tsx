/*
 * Renders the blacklist with two pages of one name each and unblocks the trader on the second. It
 * checks that nothing is posted before the confirmation, that the first page then follows, and
 * that blocking the trader again brings the name back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { updateBlocking } from '@/features/p2p/offers/offer-details/actions';
import { updateUrlQuery } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import BlacklistPage, { features } from '.';

/**
 * For page 1 the sum 1 - 1 is 0, which falls to null: no page before. For page 2, prev_page is 1.
 */
const page = (current_page: number, ...names: string[]) => ({
  blockings: names.map(blockee_username => ({ blockee_username })),
  meta: { current_page, total_pages: 2, prev_page: current_page - 1 || null },
});

test('who is unblocked leaves the list, and is there again when blocked anew', async () => {
  server.answers('/api/v1/blockings?page=1', page(1, 'minh'));
  // The answer names tuan even after the unblocking, so on the next visit it is up to the slice to
  // show or hide him.
  server.answers('/api/v1/blockings?page=2', page(2, 'tuan'));
  server.answers('/api/v1/profile/tuan/update_block', { is_blocked: false }, { method: 'POST' });
  const { store } = renderApp(<BlacklistPage />, { slices: [locationSlice] }, ...features);
  const turnTo = (to: number) => act(() => updateUrlQuery(locationSlice.select(store.getState()), 'page', to));
  expect(await screen.findByTestId('blocking-minh')).toBeOnTheScreen();
  turnTo(2);
  expect(await screen.findByTestId('blocking-tuan')).toBeOnTheScreen();

  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Unblock');
  press('Cancel');
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  press('Unblock');
  press('Confirm');
  // It was the last one of its page: the page before follows.
  expect(await screen.findByTestId('blocking-minh')).toBeOnTheScreen();
  expect(server.requests.find(({ method }) => method === 'POST')?.body).toMatchObject({
    username: 'tuan',
    is_blocked: false,
  });

  // Stands for blocking him from an offer. Without it his name would stay in removed and be
  // filtered out of the page fetched next.
  act(() => void store.dispatch(updateBlocking({ username: 'tuan', value: true })));
  turnTo(2);
  expect(await screen.findByTestId('blocking-tuan')).toBeOnTheScreen();
});
