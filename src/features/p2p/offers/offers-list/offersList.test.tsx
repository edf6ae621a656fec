/*
 * Checks that a list shows the offers that belong to its own filters, whatever else has been
 * loaded, answered late or changed in between. The tests drive the real routine and store through
 * a fake server, and swap its answers between steps to tell an old list from a new one. The order
 * matters: an answer is set first, and then comes the action that asks for it. Names of traders
 * serve as marks of which answer is on the screen.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice } from '@/core/flash';
import { logOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { reinitializeReducers } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { quickTradeFeature } from '../best-offers';
import { useOffersFound } from '../best-offers/useOffersFound';
import { offer } from '../example';
import { offerToolboxFeature } from '../offer-toolbox/feature';
import type { OffersFilters } from '../records';
import { OffersList, offersListFeature, selectMyOffers } from '.';
import { loadOffers, reloadMarket, setPaymentMethods } from './actions';

/**
 * The toolbox and the flash messages are mounted for the test in which an owner changes offers;
 * the other tests don't need them.
 */
const show = (list: ReactElement) =>
  renderApp(list, offersListFeature, offerToolboxFeature, sessionFeature, { slices: [flashMessagesSlice] }).store;
const sellers: OffersFilters = { offerType: 'sell', coin: 'btc', countryCode: 'vn' };
const ofTrader = (username: string) => ({ offers: [offer({ username })] });
/**
 * Reads the query of the latest request as a plain object. A key that is repeated keeps its last
 * value, so this suits queries with a single payment method.
 */
const lastQuery = () => Object.fromEntries(new URLSearchParams(server.requests.at(-1)?.path.split('?')[1]));

// With useCachedOffers a list that has offers is not asked for again. The offers of the former
// trader must therefore not count as fetched once the username changes, or the second request
// would not be sent.
test('the offers of one trader never stand under the name of another', async () => {
  server.answers('/api/v1/offers', ofTrader('minhanh'));
  function Profiles() {
    const [username, setUsername] = useState('minhanh');
    return (
      <>
        <Text onPress={() => setUsername('tuan_p2p')}>Next trader</Text>
        <OffersList offerScope="personal" useCachedOffers hideOfferHeader filters={{ ...sellers, username }} />
      </>
    );
  }
  show(<Profiles />);
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();

  // The second request is refused, so no new rows can hide the old ones.
  server.refuses('/api/v1/offers', 'Come back later.', { status: 500 });
  fireEvent.press(screen.getByText('Next trader'));
  // Looked up without waiting: the old name has to be gone at once, before the server answers.
  expect(screen.queryByText('minhanh')).toBeNull();
  expect(await screen.findByText('Come back later.')).toBeOnTheScreen();
  expect(lastQuery()).toMatchObject({ scope: 'personal', username: 'tuan_p2p', offer_type: 'sell' });
});

// Screens in the background stay mounted and share one list for each scope and side. The one that
// returns to the front has to notice that its offers were replaced.
test('a screen that comes to the front again finds its own offers, whoever was looked at above it', async () => {
  server.answers('/api/v1/offers', ofTrader('minhanh'));
  const other = { ...sellers, username: 'tuan_p2p', offerScope: 'personal' } as const;
  // Does nothing until the first render puts the real setter in its place.
  let show2nd = (_: boolean) => {};
  function Screens() {
    const [isAbove, setAbove] = useState(false);
    show2nd = setAbove;
    return (
      <FocusedContext value={!isAbove}>
        <OffersList offerScope="personal" hideOfferHeader filters={{ ...sellers, username: 'minhanh' }} />
      </FocusedContext>
    );
  }
  const store = show(<Screens />);
  await screen.findByText('minhanh');
  // Both steps go in one act: the screen is already behind another when that trader's offers are
  // asked for, so it does not ask for its own again.
  act(() => {
    show2nd(true);
    store.dispatch(loadOffers(other));
  });
  // The server answers with minhanh here too. The name leaves because the stored request is for
  // another trader, not because the rows differ.
  await waitFor(() => expect(screen.queryByText('minhanh')).not.toBeOnTheScreen());
  // The change of focus runs the update in OffersList, which finds nothing fetched for its filters
  // and loads them.
  act(() => show2nd(false));
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();
});

// The best offer comes from the first page, which the routine loads in addition when a later page
// is opened.
test("the best offer is the first of the whole market that is not the reader's own, whichever page is open", async () => {
  const page = (...offers: [id: number, username: string][]) => ({
    offers: offers.map(([id, username]) => offer({ id, username })),
  });
  // The reader will be linh, so the first row is their own and minhanh, the second, is the best.
  server.answers('/api/v1/offers', page([1, 'linh'], [2, 'minhanh']));
  const Best = () => <Text>{`best: ${useOffersFound({ coin: 'btc', side: 'buy' }).best?.username}`}</Text>;
  setEnvConfig({ serverEnv: { current_country: 'vn' } });
  const { store } = renderApp(<Best />, offersListFeature, sessionFeature, quickTradeFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  const request = { ...sellers, offerScope: 'public' } as const;
  // The address with page=2 gets its own answer; the plain path still answers for page 1.
  const later = `/api/v1/offers?scope=public&offer_type=sell&coin_currency=btc&country_code=vn&page=2`;
  server.answers(later, page([21, 'tuan_p2p']));
  act(() => void store.dispatch(loadOffers({ ...request, page: 2 })));
  expect(await screen.findByText('best: minhanh')).toBeOnTheScreen();
  // The second load of page 2 finds the front already held and does not ask for it again. The best
  // offer must survive this and not turn into tuan_p2p.
  act(() => void store.dispatch(loadOffers({ ...request, page: 2 })));
  // Gives the repeated load time to finish; without the wait the check could pass before anything
  // had changed.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(screen.getByText('best: minhanh')).toBeOnTheScreen();
});

// The routine lets requests run side by side and does not cancel the earlier one. What keeps its
// answer out is the request that each success carries.
test('an answer to an earlier choice does not replace the offers of the last one', async () => {
  // The first answer takes 60 ms, long enough for the second to overtake it.
  server.answers('/api/v1/offers', ofTrader('too_late'), { delay: 60 });
  const store = show(<OffersList hideOfferHeader filters={sellers} />);
  server.answers('/api/v1/offers', ofTrader('minhanh'));
  // The payment methods are part of the filters of a public list, so choosing one sends a new
  // request.
  act(() => void store.dispatch(setPaymentMethods({ paymentMethods: ['MoMo'] })));
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();
  expect(lastQuery()).toMatchObject({ coin_currency: 'btc', country_code: 'vn', 'payment_methods[]': 'MoMo' });

  // 100 ms is beyond the delay of 60, so the late answer has arrived by the time of the check.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.queryByText('too_late')).toBeNull();
});

// Which offers the server leaves out depends on the reader, so the market is loaded again with the
// filters it last had.
test('the open market shows after a logout whom the last reader had blocked', async () => {
  server.answers('/api/v1/offers', ofTrader('minhanh'));
  const store = show(<OffersList hideOfferHeader filters={sellers} />);
  await screen.findByText('minhanh');
  server.answers('/api/v1/offers', ofTrader('tuan_p2p'));
  act(() => void store.dispatch(logOut()));
  expect(await screen.findByText('tuan_p2p')).toBeOnTheScreen();
});

// The second row spreads offerScope 'my' over the list. A reload covers the public, personal and
// own lists, and passes over those that have not been asked for yet.
test.each([
  ['whom the reader has just blocked leaves the market', {}],
  ["a price that was just changed stands in its owner's list", { offerScope: 'my' as const }],
])('%s', async (_, list) => {
  server.answers('/api/v1/offers', ofTrader('minhanh'));
  const store = show(<OffersList hideOfferHeader filters={sellers} {...list} />);
  await screen.findByText('minhanh');
  server.answers('/api/v1/offers', ofTrader('tuan_p2p'));
  act(() => void store.dispatch(reloadMarket()));
  expect(await screen.findByText('tuan_p2p')).toBeOnTheScreen();
});

// Follows two offers of one owner through a switch, a refused deletion and a successful one, and
// then clears the state.
test('an owner switches an offer off and deletes it; the next user finds none of them', async () => {
  const mine = [offer({ id: 41, username: 'linh' }), offer({ id: 42, username: 'linh' })];
  server.answers('/api/v1/offers', { offers: mine });
  const store = show(<OffersList offerScope="my" filters={{ offerType: 'sell' }} />);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // The tools come in the order of the offers: first belongs to 41, second to 42.
  const [first, second] = await screen.findAllByTestId('offer-toolbox');
  if (!first || !second) throw new Error('Both offers have their tools');

  server.answers('/api/v1/my_offers/41/disable', true, { method: 'PUT' });
  fireEvent(within(first).getByLabelText('Show this offer to others'), 'valueChange', false);
  expect(await within(first).findByText('Off')).toBeOnTheScreen();

  // The confirmation is looked up on the whole screen, as it does not stand within the tools of
  // the offer.
  const deleteFrom = async (tools: typeof first) => {
    fireEvent.press(within(tools).getByRole('button', { name: 'Delete' }));
    fireEvent.press(await screen.findByRole('button', { name: 'Yes' }));
  };
  // The refusal comes first, to show that a failed deletion leaves the offer in the list.
  server.refuses('/api/v1/my_offers/42/remove', 'It is in a trade.', { method: 'PUT' });
  await deleteFrom(second);
  expect(await screen.findByText('It is in a trade.')).toBeOnTheScreen();
  server.answers('/api/v1/my_offers/41/remove', true, { method: 'PUT' });
  await deleteFrom(first);
  // 41 is gone and 42, whose deletion was refused, remains. The ids in the list are strings,
  // although the offers were given numbers.
  await waitFor(() => expect(selectMyOffers(store.getState()).sell.offersIds).toEqual(['42']));

  // Resetting the reducers must empty the owner's lists, so that the next user does not start with
  // them.
  act(() => void store.dispatch(reinitializeReducers()));
  expect(selectMyOffers(store.getState()).sell.offersIds).toEqual([]);
});
