/*
 * Renders the list of own offers, or the whole page around it, with prepared server answers and
 * checks which notices appear for which offers and users. Each test sets its answers before it
 * renders and waits for the rows before it reads texts, so that a missing notice can't just mean a
 * list that hasn't loaded yet.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offersListFeature } from '../../offers';
import { offer } from '../../offers/example';
import { offerToolboxFeature } from '../../offers/offer-toolbox/feature';
import { MyOffersListContainer } from './MyOffersListContainer';
import { OffersPage } from './OffersPage';

test.each([
  [1, true],
  [2, false],
])(
  'with %d pages of offers, paused ones on the first mean that nobody can trade with any: %s',
  async (total_pages, isSaid) => {
    // The only loaded offer is paused in both cases. With `total_pages` 2 the unread page could
    // still hold one that is on, so the notice must stay away.
    server.answers('/api/v1/offers', { offers: [offer({ disabled: true })], meta: { current_page: 1, total_pages } });
    renderApp(<MyOffersListContainer />, offersListFeature, offerToolboxFeature, sessionFeature);
    await screen.findAllByTestId(/offer/);
    expect(screen.queryByText(/^No one can trade with any of your offers/) !== null).toBe(isSaid);
  },
);

test('an offer with less left than its smallest trade says that nobody can trade with it', async () => {
  // What is left, 0.002, is below the smallest trade of 0.01, so no trade fits into this offer any
  // more.
  const sold = offer({ id: 2, min_amount: '0.01', total_amount: '0.002' });
  server.answers('/api/v1/offers', { offers: [offer({ id: 1 }), sold], meta: { current_page: 1, total_pages: 1 } });
  const { store } = renderApp(<MyOffersListContainer />, offersListFeature, offerToolboxFeature, sessionFeature);
  // The same answer serves both sides of the page.
  const said = async (row: string) =>
    (await screen.findAllByTestId(row)).map(one => within(one).queryByText(/^Too little is left/) !== null);
  // Every copy of the row must carry the notice. `findAllByTestId` fails when there is no row, so
  // an empty array can't pass here.
  expect(await said('own-offer-2')).not.toContain(false);
  expect(await said('own-offer-1')).not.toContain(true);
  // Who may not trade would edit it in vain.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', is_in_blacklist: true })));
  expect(await said('own-offer-2')).not.toContain(true);
});

// The last case has no statuses at all: what isn't known about a user must not count against them.
test.each([
  [{ phone_number_status: 'verified', doc_status: 'verified' }, false],
  [{ phone_number_status: 'unverified', doc_status: 'verified' }, true],
  [{ phone_number_status: 'verified', doc_status: 'rejected' }, true],
  [{ phone_number_status: 'verified', doc_status: 'verified', is_in_blacklist: true }, true],
  [{}, false],
])('whoever stands like %j reads that nobody sees their offers: %s', async (standing, isSaid) => {
  // With this feature published, `OffersPage` shows `MyOffersListContainer` instead of
  // `OwnOffers`, and the notice about switching one on comes from there.
  setEnvConfig({ serverEnv: { published_features: { p2p_my_ads_v2: true } } });
  server.answers('/api/v1/offers', { offers: [offer({ disabled: true })], meta: { current_page: 1, total_pages: 1 } });
  const { store } = renderApp(<OffersPage />, offersListFeature, offerToolboxFeature, sessionFeature);
  // The user changes after the first render, so this also checks that the page follows the store.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...standing })));
  await screen.findAllByTestId(/offer/);
  expect(screen.queryByText(/^No one sees your offers/) !== null).toBe(isSaid);
  // To switch one on would be in vain then.
  expect(screen.queryByText(/Switch one on to get trades/) !== null).toBe(!isSaid);
});

test('an offer that could not be switched off says why, and is still on', async () => {
  const show = jest.fn();
  setToaster({ show, hide: () => {} });
  server.answers('/api/v1/offers', { offers: [offer()], meta: { current_page: 1, total_pages: 1 } });
  const reason = "We're looking into this offer.";
  server.refuses('/api/v1/my_offers/1/disable', reason, { method: 'PUT' });
  renderApp(<MyOffersListContainer />, offersListFeature, offerToolboxFeature, sessionFeature);
  const switches = () => screen.findAllByTestId('btn-toggle-offer');
  // The answer fills both sides of the page, so there are several switches for offer 1; the first
  // is as good as another.
  fireEvent((await switches())[0], 'valueChange', false);
  // The toast is awaited first: before the refusal has arrived, the state of the row would prove
  // nothing.
  await waitFor(() => expect(show).toHaveBeenCalledWith(reason, expect.objectContaining({ type: 'danger' })));
  const [row] = screen.getAllByTestId('own-offer-1');
  expect(within(row as NonNullable<typeof row>).getByText('On')).toBeOnTheScreen();
  setToaster(undefined);
});
