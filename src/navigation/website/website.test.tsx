/*
 * Runs the website with the web flags set and example pages behind its routes, then checks what
 * stands on the screen and in the address bar. A test first sets the config or pages it needs,
 * then calls `visit`, which puts an address in place and renders; after that it may dispatch
 * actions, press buttons or go back. Pages arrive by promise, so their text is awaited with
 * `findBy` queries, while the address is read directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { useStore } from 'react-redux';
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice } from '@/core/flash';
import { NOT_FOUND, selectCountry, stateGo } from '@/core/location/actions';
import { logOut, requestUnauthorizedError, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { type AppStore, defineSlice } from '@/core/store';
import { FeatureToggleGuard } from '@/features/rewards/FeatureToggleGuard';
import { browserPage } from '@/platform/browserPage';
import { renderApp } from '@/testing/renderApp';
import { examplePages, page } from '../examplePages';
import { offerPages } from '../router/pageList';
import { isBuilt } from '../router/pages';
import { openFirstPage } from './openFirstPage';
import { WebsiteRoot } from './WebsiteRoot';

// The rest of the module stays real; only the two flags that tell the website from the phone app
// are replaced.
jest.mock('@/platform/target', () => ({
  ...jest.requireActual('@/platform/target'),
  isNativeApp: false,
  isWeb: true,
}));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The tests share this object, so one that takes the line down has to
 * bring it up again.
 */
const mockLine = { isUp: true };
jest.mock('@/platform/network', () => ({
  listenNetworkAccess(handler: (isUp: boolean) => void) {
    // The handler is told once, at the moment it starts to listen. A later change of
    // `mockLine.isUp` reaches only those who listen after it.
    handler(mockLine.isUp);
    return () => {};
  },
}));

/**
 * It has no actions, so its initial value in the store shows just one thing: that the page listing
 * it among its features has added it.
 */
const greeting = defineSlice({ key: 'greeting', initial: 'Hello', on: () => {} });

// These are the defaults for each test. A test that needs other settings or pages puts them in
// place before it calls `visit`, since the first page is opened on the first render.
beforeEach(() => {
  setEnvConfig({
    serverEnv: { current_country: 'vn', coin_currency: 'btc', country_names: { vn: 'Vietnam', ng: 'Nigeria' } },
    coinCurrencyConfig: {
      coin_currencies: ['btc'],
      p2p_coins: ['btc'],
      coin_names: {},
      not_coin_modes: ['home', 'pool', 'swap'],
    },
  });
  offerPages(examplePages);
});

/** The website as it starts: the first page is there before anything is drawn. */
function Website() {
  const store = useStore() as AppStore;
  const [ready, setReady] = useState(false);
  // `void` keeps the promise from being returned, because React takes what an effect returns for
  // its cleanup function. Until the promise settles, `ready` is false and nothing is drawn.
  useEffect(() => void openFirstPage(store).then(() => setReady(true)), [store]);
  return ready && <WebsiteRoot />;
}

/**
 * The address has to be in place before the render, whose effect opens the first page. It replaces
 * the current entry, so that the visit itself adds no step to the history that the tests share.
 */
function visit(address: string) {
  browserPage.show({ address }, { replace: true });
  return renderApp(<Website />, sessionFeature, { slices: [flashMessagesSlice] }).store;
}
const addressBar = () => browserPage.current().address;

test('links move the page and the address, and the back button returns', async () => {
  const store = visit('/btc/vn');
  expect(await screen.findByText('Market of btc')).toBeOnTheScreen();

  // The id and the canonical name are joined in the address: 12 and `buy-btc` become `12-buy-btc`.
  act(() => void store.dispatch(stateGo({ type: 'root.offerDetails', payload: { id: 12, canonical: 'buy-btc' } })));
  expect(await screen.findByText('Offer 12')).toBeOnTheScreen();
  expect(addressBar()).toBe('/btc/vn/offers/12-buy-btc');

  act(() => browserPage.back());
  expect(await screen.findByText('Market of btc')).toBeOnTheScreen();
  expect(addressBar()).toBe('/btc/vn');
});

test('a private page opens after the login that it asked for, with its query', async () => {
  visit('/home/vn/notifications?page=2');
  expect(await screen.findByText('Log in to open this page.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Let me in'));
  expect(await screen.findByText('News, page 2')).toBeOnTheScreen();
  expect(addressBar()).toBe('/home/vn/notifications?page=2');
  act(() => browserPage.back()); // the login is over: there is no way back to it
  expect(addressBar()).toBe('/home/vn/notifications?page=2');
});

test('a session that ends while its private page is on the way leads to the login, and back', async () => {
  let arrive = () => {};
  // The trade page stays on its way until `arrive` is called, which leaves room for the log-out
  // between the navigation and the arrival.
  offerPages({
    ...examplePages,
    'root.trade': () =>
      new Promise(resolve => {
        // `arrive` does nothing until the page has been asked for, so the navigation must come
        // before the call.
        arrive = () => resolve({ default: () => <Text>The trade</Text> });
      }),
  });
  const store = visit('/btc/vn');
  await screen.findByText('Market of btc');
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  act(() => void store.dispatch(stateGo({ type: 'root.trade', payload: { ref: 'T1' } })));
  act(() => void store.dispatch(logOut()));
  await act(async () => arrive());
  // The page's code has arrived by now, yet the login stands in its place until the button is
  // pressed.
  fireEvent.press(await screen.findByText('Let me in'));
  expect(await screen.findByText('The trade')).toBeOnTheScreen();
});

test('a form keeps what stands in it while its address learns of a choice', async () => {
  // Counts how often the form is mounted. Its effect has no dependencies, so a second call would
  // mean that the form was built anew and had lost what stood in it.
  const begun = jest.fn();
  const Form = () => {
    useEffect(begun, []);
    return <Text>The form</Text>;
  };
  offerPages({ ...examplePages, 'root.swapForm': async () => ({ default: Form }) });
  const store = visit('/swap/vn');
  await screen.findByText('The form');
  const pair = { mode: 'swap', currency: 'usdt', destinationCurrency: 'btc' };
  // Only the mode and the two currencies show in the address, as `/swap/vn/usdt_btc`;
  // `noScrollTop` and `redirect` travel along without a trace there.
  const choice = { type: 'root.swapForm', payload: { ...pair, noScrollTop: true, redirect: true } };
  await act(async () => void store.dispatch(stateGo(choice)));
  expect(addressBar()).toBe('/swap/vn/usdt_btc');
  expect(begun).toHaveBeenCalledTimes(1);
});

test('what was typed on an open page outlives the login, and is gone with whoever typed it', async () => {
  const Form = () => {
    // The text lives in the component's own state and nowhere else. It survives only while the
    // same form stays mounted, so an empty field at the end proves that a new one took its place.
    const [account, setAccount] = useState('');
    return <TextInput aria-label="Account" value={account} onChangeText={setAccount} />;
  };
  offerPages({ ...examplePages, 'root.swapForm': async () => ({ default: Form }) });
  const store = visit('/swap/vn');
  fireEvent.changeText(await screen.findByLabelText('Account'), '0071001234567');
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  expect(screen.getByLabelText('Account')).toHaveDisplayValue('0071001234567');
  // In another tab of the same browser, for example.
  act(() => void store.dispatch(requestUnauthorizedError()));
  expect(screen.getByLabelText('Account')).toHaveDisplayValue('');
});

test('an address that only leads elsewhere is no step to go back to', async () => {
  // `quick-buy` gives way to `buy` in the address. One step back from the offer therefore has to
  // land on the market.
  const store = visit('/btc/vn/quick-buy');
  expect(await screen.findByText('Market of btc')).toBeOnTheScreen();
  expect(addressBar()).toBe('/btc/vn/buy');
  act(() => void store.dispatch(stateGo({ type: 'root.offerDetails', payload: { id: 12, canonical: 'x' } })));
  await screen.findByText('Offer 12');
  act(() => browserPage.back());
  expect(await screen.findByText('Market of btc')).toBeOnTheScreen();
});

test.each(['/', '/pool/vn'])('%s opens the home page, as every closed area does', async address => {
  visit(address);
  expect(await screen.findByText('The home page')).toBeOnTheScreen();
  // One route can be built for one mode and not for another: `root.landing` is there for `btc` but
  // not for `pool`, which is why `/pool/vn` ends at the home page.
  expect(isBuilt('root.landing', { mode: 'pool' })).toBe(false);
  expect(isBuilt('root.landing', { mode: 'btc' })).toBe(true);
});

test('strangers are greeted by the page of their country, and whoever logs in finds the usual one', async () => {
  // Both countries have their flag on, so the flags alone do not decide: the current country `ng`
  // has to pick the Nigerian page.
  setEnvConfig({
    serverEnv: {
      ...SERVER_ENV,
      current_country: 'ng',
      published_features: { new_landing_page_for_ng_market: true, new_landing_page_for_za_market: true },
    },
  });
  offerPages({ ...examplePages, 'landing.nigeria': page(() => <Text>Hello Nigeria</Text>) });
  const store = visit('/');
  expect(await screen.findByText('Hello Nigeria')).toBeOnTheScreen();
  // The asynchronous `act` also lets the promises started by the login settle before the screen is
  // searched.
  await act(async () => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  expect(await screen.findByText('The home page')).toBeOnTheScreen();
});

test.each(['/home/vn/no-such-page', '/home/vn/settings/profile'])('%s says that there is no page', async address => {
  visit(address);
  expect(await screen.findByText('No such page')).toBeOnTheScreen();
  // The message is shown in place: the address stays as it was asked for, with no redirect.
  expect(addressBar()).toBe(address);
});

test('during maintenance every page is closed, and its address waits', async () => {
  setEnvConfig({ serverEnv: { ...SERVER_ENV, maintenance_mode: true } });
  visit('/btc/vn/offers/12-buy-btc');
  expect(await screen.findByText('Closed')).toBeOnTheScreen();
  expect(addressBar()).toBe('/btc/vn/offers/12-buy-btc');
});

test('a page that does not arrive can be asked for again', async () => {
  // The page reads this each time it is asked for, so the first request throws and the one after
  // pressing "Reload" gets through.
  let online = false;
  offerPages({
    'root.fees': async () => {
      if (!online) throw new Error('Loading the code failed');
      return { default: () => <Text>One percent</Text>, features: [{ slices: [greeting] }] };
    },
  });
  // The failure is expected here, and its report would only fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const store = visit('/home/vn/fees');
  const retry = await screen.findByRole('button', { name: 'Reload' });
  online = true;
  fireEvent.press(retry);
  expect(await screen.findByText('One percent')).toBeOnTheScreen();
  expect(store.getState().greeting).toBe('Hello'); // the page brought its part of the state
});

test('another market opens as soon as there is a line', async () => {
  const store = visit('/btc/vn');
  await screen.findByText('Market of btc');
  // Without a line the choice of `ng` leaves the address alone. The mock does not announce that
  // the line is back, so the country is chosen a second time once `isUp` is true.
  mockLine.isUp = false;
  act(() => void store.dispatch(selectCountry('ng')));
  expect(addressBar()).toBe('/btc/vn');
  mockLine.isUp = true;
  act(() => void store.dispatch(selectCountry('ng')));
  expect(addressBar()).toBe('/btc/ng');
});

test('a page that nobody has yet says so; the website is not loaded anew for it', async () => {
  // The stub records a request to load the website anew instead of carrying it out, so that the
  // last line can show there was none.
  const load = jest.spyOn(browserPage, 'load').mockImplementation(() => {});
  setEnvConfig({ serverEnv: { ...SERVER_ENV, published_features: { gamehub: false } } });
  const Games = () => (
    <FeatureToggleGuard feature="gamehub">
      <Text>Games</Text>
    </FeatureToggleGuard>
  );
  // The page itself arrives, but the feature its guard asks for is off, so the text of the
  // `NOT_FOUND` page is expected instead of "Games".
  offerPages({ ...examplePages, 'root.gamehub.items': page(Games), [NOT_FOUND]: page(() => <Text>Not there</Text>) });
  visit('/home/vn/gamehub');
  expect(await screen.findByText('Not there')).toBeOnTheScreen();
  expect(load).not.toHaveBeenCalled();
});
