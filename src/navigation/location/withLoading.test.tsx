/*
 * Runs lists wrapped by withLoading inside a rendered app and follows the loads they ask for. The
 * page number lives in the address held by locationSlice, so pressing "next" changes the store
 * first, and the changed page then makes the wrapper call onLoad. The tests therefore look at two
 * ends: the arguments given to the onLoad mock and the query or search in the store. Filters come
 * in as props from small components whose state a press changes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { locationSlice } from '@/core/location';
import { messagesMissed } from '@/core/socket';
import { socketSlice } from '@/core/socket/slice';
import { renderApp } from '@/testing/renderApp';
import { useLocationQuery } from './hooks';
import { updateUrlQuery } from './urlQuery';
import { type LoadedList, withLoading } from './withLoading';

/**
 * The inner list draws nothing, so what these tests can find on the screen comes from the wrapper
 * or from the component around it.
 */
const List = withLoading({ displayUrlQuery: true })((_: LoadedList) => null);

test('a list loads page by page, and begins anew with other filters, which its address names', () => {
  const onLoad = jest.fn();
  function Offers() {
    const [bank, setBank] = useState<string>();
    return (
      <>
        <Text onPress={() => setBank('vcb')}>By bank</Text>
        <Text onPress={() => setBank(undefined)}>All</Text>
        <List filters={bank ? { bank } : undefined} meta={{ total_pages: 3 }} onLoad={onLoad} />
      </>
    );
  }
  const { store } = renderApp(<Offers />, { slices: [locationSlice] });
  const query = () => locationSlice.select(store.getState()).query;
  // With no page in the address yet, the wrapper asks for page 1, and without filters the argument
  // holds nothing else.
  expect(onLoad).toHaveBeenLastCalledWith({ page: 1 });

  fireEvent.press(screen.getByRole('button', { name: /next/i }));
  expect(onLoad).toHaveBeenLastCalledWith({ page: 2 });

  fireEvent.press(screen.getByText('By bank'));
  expect(onLoad).toHaveBeenLastCalledWith({ bank: 'vcb', page: 1 });
  // New filters on page 2 first write page 1 to the address and return without loading. The load
  // follows once the page has changed, so the pair of the new bank and the old page is never asked
  // for.
  expect(onLoad).not.toHaveBeenCalledWith({ bank: 'vcb', page: 2 });
  expect(query()).toEqual({ page: 1, filters: '{"bank":"vcb"}' });

  fireEvent.press(screen.getByText('All'));
  // Already on page 1, the list loads at once. Without filters their entry leaves the address,
  // while the page number stays.
  expect(query()).toEqual({ page: 1 });
});

test('a list that asks for itself again stays at its page and filters', () => {
  const onLoad = jest.fn();
  // The onLoad that the inner list gets is the wrapper's own, which puts the filters and open page
  // under whatever it is given. An empty object therefore repeats the current load.
  const Again = withLoading()(({ onLoad: load }: LoadedList) => <Text onPress={() => load({})}>Try again</Text>);
  renderApp(<Again filters={{ bank: 'vcb' }} meta={{ total_pages: 3 }} onLoad={onLoad} />, { slices: [locationSlice] });
  fireEvent.press(screen.getByRole('button', { name: /next/i }));
  // Forgets the loads of the first draw and of the page turn, so that the exact comparison below
  // sees the retry alone.
  onLoad.mockClear();
  fireEvent.press(screen.getByText('Try again'));
  expect(onLoad.mock.calls).toEqual([[{ bank: 'vcb', page: 2 }]]);
});

test('a list that did not come without a connection comes by itself once there is one', () => {
  const onLoad = jest.fn();
  function Offers() {
    const [error, setError] = useState<string>();
    return (
      <>
        <Text onPress={() => setError("We can't reach our servers.")}>Fail</Text>
        <List error={error} onLoad={onLoad} />
      </>
    );
  }
  const { store } = renderApp(<Offers />, { slices: [locationSlice, socketSlice] });
  const reconnect = () => act(() => void store.dispatch(messagesMissed()));
  reconnect(); // what is there stays
  // The one call is the load of the first draw. Without an error message the reconnection asks for
  // nothing.
  expect(onLoad).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Fail'));
  reconnect();
  // Setting the error changes neither page nor filters, so it starts no load itself; the second
  // call comes from the reconnection.
  expect(onLoad.mock.calls).toEqual([[{ page: 1 }], [{ page: 1 }]]);
});

test('two lists of one page turn their pages apart, and both begin anew with other filters', () => {
  const [loadBuy, loadSell] = [jest.fn(), jest.fn()];
  function Offers() {
    const [coin, setCoin] = useState('btc');
    // Both lists get equal filters and page counts, which leaves pageKey to tell them apart.
    const list = { filters: { coin }, meta: { total_pages: 3 } };
    return (
      <>
        <Text onPress={() => setCoin('eth')}>Ethereum</Text>
        <List {...list} pageKey="buy-page" onLoad={loadBuy} />
        <List {...list} pageKey="sell-page" onLoad={loadSell} />
      </>
    );
  }
  const { store } = renderApp(<Offers />, { slices: [locationSlice] });
  // The buttons come in the order they are drawn: 0 belongs to the buy list, 1 to the sell list.
  const turn = (list: number) =>
    fireEvent.press(screen.getAllByRole('button', { name: /next/i })[list] as ReturnType<typeof screen.getByRole>);
  turn(0);
  expect(loadBuy).toHaveBeenLastCalledWith({ coin: 'btc', page: 2 });
  // Still the load of the first draw: another list's key in the address does not change this
  // list's page.
  expect(loadSell).toHaveBeenCalledTimes(1);

  turn(1);
  turn(1);
  expect(loadSell).toHaveBeenLastCalledWith({ coin: 'btc', page: 3 });
  expect(loadBuy).toHaveBeenCalledTimes(2);
  expect(locationSlice.select(store.getState()).search).toContain('buy-page=2&sell-page=3');

  fireEvent.press(screen.getByText('Ethereum'));
  // Both lists return to page 1 after the same draw, each holding the location of that draw.
  // Neither write may undo the other, or one list would stay on its old page.
  expect(loadBuy).toHaveBeenLastCalledWith({ coin: 'eth', page: 1 });
  expect(loadSell).toHaveBeenLastCalledWith({ coin: 'eth', page: 1 });
});

test('an address beyond the last page leads to the last one', () => {
  const onLoad = jest.fn();
  function Movements() {
    // The page of the address is handed back as current_page, as if the answer for it had arrived.
    // The wrapper corrects a page only when these two agree.
    const { page = 1 } = useLocationQuery() as { page?: number };
    return <List meta={{ current_page: page, total_pages: 4 }} onLoad={onLoad} />;
  }
  const { store } = renderApp(<Movements />, { slices: [locationSlice] });
  // Page 99 is asked for first. As 99 is greater than 4, the wrapper then writes 4 to the address,
  // and that change brings the last load.
  act(() => updateUrlQuery(locationSlice.select(store.getState()), 'page', 99));
  expect(onLoad).toHaveBeenLastCalledWith({ page: 4 });
});

test('a page that a link opened in another market stays there when its list is turned', () => {
  const { store } = renderApp(<Text />, { slices: [locationSlice] });
  const location = locationSlice.select(store.getState());
  // The location passed in names another country than the store does, and the update has to keep
  // the one it was given.
  act(() => updateUrlQuery({ ...location, payload: { ...location.payload, country: 'ng' } }, 'page', 2));
  expect(locationSlice.select(store.getState())).toMatchObject({ payload: { country: 'ng' }, query: { page: 2 } });
});
