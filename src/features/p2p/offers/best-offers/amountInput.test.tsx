/*
 * Renders the amount field with the session, list and quick trade features against a stubbed
 * server, then reads back two things: the text in the field and the query of the latest search.
 * The tests follow an amount that comes from the address or from typing, through a change of
 * filters, a remount, a new link and a logout. One table calls nearestAmount directly and renders
 * nothing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../example';
import { useOnlyOnline } from '../filters/useOnlyOnline';
import { offersListFeature } from '../offers-list';
import { quickTradeFeature } from '.';
import { nearestAmount } from './nearestAmount';
import { QuickAmountField } from './QuickAmountField';
import { useAmountInput } from './useAmountInput';
import { useQuickTrade } from './useQuickTrade';

/**
 * Before the first search there is no path to split, so the result is an empty object and the
 * waiting expectations simply try again. Values are the raw strings of the query, so a false flag
 * reads 'false'.
 */
const lastSearch = () =>
  Object.fromEntries(
    new URLSearchParams(server.requests.findLast(({ path }) => path.includes('/best'))?.path.split('?')[1]),
  );

/**
 * The field and the filter stand side by side as separate users of the store, so a press on the
 * filter has to reach the search through shared state.
 */
function Market() {
  const quickTrade = useQuickTrade({ type: 'buy', mode: 'btc' });
  const { setOnlyOnline } = useOnlyOnline();
  return (
    <>
      <QuickAmountField quickTrade={quickTrade} input={useAmountInput(quickTrade)} />
      <Text onPress={() => setOnlyOnline(true)}>Only online</Text>
    </>
  );
}

// The address names the money as currency in one row and as amountCurrency, in lower case, in the
// other. Both have to end in a search for VND.
test.each([
  ['after a login in between, the amount that the address knows is looked for again', { currency: 'VND' }],
  ['the money of a trade is looked for as money', { amountCurrency: 'vnd' }],
])('%s', async (_, currency) => {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      currencies: ['VND'],
      country_currencies: { vn: 'VND' },
    },
  });
  server.answers('/api/v1/offers/best', { offers: [offer()] });
  // The reducer ignores actions, so the address stays fixed while the rest of the store works as
  // usual.
  const asked = { ...locationSlice, reducer: () => ({ query: { amount: '5000000', ...currency }, payload: {} }) };
  renderApp(<Market />, { slices: [rootSlice, asked] }, sessionFeature, offersListFeature, quickTradeFeature);
  // Checked without waiting: the amount of the address stands in the field from the first render,
  // already grouped.
  expect(screen.getByTestId('amount-input')).toHaveProp('value', '5,000,000');
  await waitFor(() => expect(lastSearch()).toMatchObject({ amount: '5000000', currency: 'VND' }));
});

test('a typed amount is still there after a look at an offer, and is looked for by the same filters', async () => {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      currencies: ['VND'],
      country_currencies: { vn: 'VND' },
    },
  });
  server.answers('/api/v1/offers', { offers: [offer()] });
  server.answers('/api/v1/offers/best', { offers: [offer()] });
  // Each render of Site puts its setter here, so the test can unmount and remount the market from
  // outside while the store lives on.
  let leave = (_: boolean) => {};
  function Site() {
    const [isAway, setAway] = useState(false);
    leave = setAway;
    return isAway ? null : <Market />;
  }
  renderApp(<Site />, { slices: [rootSlice] }, sessionFeature, offersListFeature, quickTradeFeature);
  fireEvent.changeText(screen.getByTestId('amount-input'), '5000000');
  await waitFor(() => expect(lastSearch()).toMatchObject({ amount: '5000000', currency: 'VND' }));
  // An unset filter leaves the parameter out altogether; after the press it is sent as 'false',
  // with the amount unchanged.
  expect(lastSearch()).not.toHaveProperty('offline');
  fireEvent.press(screen.getByText('Only online'));
  await waitFor(() => expect(lastSearch()).toMatchObject({ amount: '5000000', offline: 'false' }));

  // Unmounting throws away the component state, so the amount that reappears must have been kept
  // outside the field.
  act(() => leave(true));
  act(() => leave(false));
  expect(screen.getByTestId('amount-input')).toHaveProp('value', '5,000,000');
});

// At 1,000 VND per coin, the small offer takes 1,000 to 10,000 VND and the large one 30,000 to
// 50,000, as its total of 50 coins caps its maximum of 90. 20,000 falls in the gap between them,
// not outside both, so there is no hint. Without a currency the limits are compared in coins, and
// for NGN no offer is left.
test.each([
  ['50', 'VND', { orMore: 1000 }],
  ['90000', 'VND', { orLess: 50000 }],
  ['20000', 'VND', undefined],
  ['0.5', undefined, { orMore: 1 }],
  ['50', 'NGN', undefined],
])('for %s %s that nobody takes the nearest amount is %j', (amount, currency, near) => {
  setEnvConfig({ serverEnv: { trading_fee: 0 } });
  const small = offer({ fixed_coin_price: '1000', min_amount: '1', max_amount: '10', total_amount: '90' });
  const large = offer({ fixed_coin_price: '1000', min_amount: '30', max_amount: '90', total_amount: '50' });
  // Its user is the reader passed below. If it counted, the range would run from 100 to 95,000
  // VND: 50 would give 100 instead of 1,000, and 90,000 would give no hint.
  const own = offer({ fixed_coin_price: '1000', min_amount: '0.1', max_amount: '95', total_amount: '95', user_id: 3 });
  const criteria = { offerType: 'sell', coinCurrency: 'btc', amount, currency } as const;
  expect(nearestAmount(criteria, [large, own, small], 3)).toEqual(near);
});

test('an amount goes with its user, and a link brings its own', async () => {
  setEnvConfig({ serverEnv: { current_country: 'vn', current_currency: 'vnd', currencies: ['VND'] } });
  server.answers('/api/v1/offers', { offers: [offer()] });
  server.answers('/api/v1/offers/best', { offers: [offer()] });
  let address: object = { query: {}, payload: {} };
  let open = (_: number) => {};
  function Site() {
    const [visit, setVisit] = useState(0);
    open = setVisit;
    // A new key makes React mount a fresh Market, as on a new visit to the same address.
    return <Market key={visit} />;
  }
  const place = { ...locationSlice, reducer: () => address as never };
  const { store } = renderApp(
    <Site />,
    { slices: [rootSlice, place] },
    sessionFeature,
    offersListFeature,
    quickTradeFeature,
  );
  const amount = () => screen.getByTestId('amount-input').props.value;
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  fireEvent.changeText(screen.getByTestId('amount-input'), '5000000');
  await waitFor(() => expect(lastSearch()).toMatchObject({ amount: '5000000' }));

  address = { query: { amount: '700000', currency: 'VND' }, payload: {} };
  // The type of this action doesn't matter: a dispatch runs the reducer above again, which then
  // hands out the new address.
  act(() => void store.dispatch({ type: 'moved', payload: undefined }));
  await waitFor(() => expect(amount()).toBe('700,000'));
  await waitFor(() => expect(lastSearch()).toMatchObject({ amount: '700000', currency: 'VND' }));
  fireEvent.changeText(screen.getByTestId('amount-input'), '900000');
  act(() => open(1));
  // On a new visit the amount of the link wins over the 900,000 typed before.
  expect(amount()).toBe('700,000');
  act(() => void store.dispatch(logUserOut()));
  // The address still names 700,000, yet after the logout the field has to be empty.
  await waitFor(() => expect(amount()).toBe(''));
});
