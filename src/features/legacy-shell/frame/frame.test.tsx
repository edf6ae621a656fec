/*
 * Tests the menu, the welcome view and the search header by drawing them over a real shell store
 * and reading which actions they ask for. `open` prepares the store and then wraps its `dispatch`:
 * what a press sends lands in `asked` and still reaches the store, while `change` moves the state
 * without leaving a record. The menu tests share the `menu` fixture, and those that need a coin
 * add `sites`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { Action } from '@/core/store';
import { openStorePage } from '@/platform/review';
import { storePage } from '@/platform/storePage';
import * as actions from '../core/actions';
import { normalizeMenuItem } from '../core/pageReferences';
import { ShellNativeServices } from '../core/services';
import { makeShellStore } from '../core/store';
import { Header } from './Header';
import { Menu } from './menu/Menu';
import { MenuPanel } from './menu/MenuPanel';
import { GlobalSearchPageHeader } from './search';
import { WelcomeContainer } from './welcome';

// babel-jest lifts this above the imports, so the menu gets the mock and a press on the update
// leaves the test where it is.
jest.mock('@/platform/review', () => ({ openStorePage: jest.fn() }));

/** Draws it over a store with these actions done; gives what is asked for from then on. */
function open(view: ReactElement, ...done: Action[]) {
  const { appStore } = makeShellStore();
  // Done before the spy exists, so that the preparation does not show up in `asked`.
  for (const action of done) appStore.dispatch(action);
  const asked: unknown[] = [];
  // Taken before the spy replaces it. The mock passes actions on through this one; calling
  // `appStore.dispatch` there would call the mock again without end.
  const { dispatch } = appStore;
  jest.spyOn(appStore, 'dispatch').mockImplementation(action => {
    // Keeps what follows the last slash, so a type such as `a/CLOSE_MENU` is recorded as
    // `CLOSE_MENU`.
    asked.push([(action as Action).type.split('/').at(-1), (action as Action).payload]);
    return dispatch(action);
  });
  // Has to come after the spy, since `useDispatch` hands out the `dispatch` that the store has at
  // the time of drawing.
  render(view, { wrapper: ({ children }) => <Provider store={appStore}>{children}</Provider> });
  return { asked, change: (action: Action) => act(() => void dispatch(action)) };
}

/**
 * The entries differ in what they try out: exclusion by platform, a hidden category whose children
 * still show, balances in a heading, and an update nested under its version.
 */
const menu = actions.updateMenuItems(
  [
    { name: 'switch-locale', otherLanguage: 'Tiếng Việt', excludes: ['mobileWeb' as const] },
    { name: 'switch-country', selectedCountryCode: 'vn', selectedCountryName: 'Vietnam' },
    { text: 'Get the app', sref: 'root.apps', excludes: ['native' as const] },
    {
      isCategory: true,
      hide: true,
      text: 'Hidden',
      items: [{ text: 'Home', sref: 'root.landing', srefPayload: { mode: 'home' } }],
    },
    { isCategory: true, text: 'Wallet', balances: { available: '1 BTC', frozen: '0.5 BTC' } },
    { text: 'Ethereum', sref: 'root.landing', srefPayload: { mode: 'eth' } },
    {
      name: 'update-app',
      text: 'Version 9',
      items: [{ text: 'Update', sref: { type: 'deepLink' as const, link: storePage(false) } }],
    },
  ].map(normalizeMenuItem),
);
/**
 * The order matters: `btc` comes first, and so is the coin for an entry that names none.
 */
const sites = actions.setMobileSites({ btc: { url: '', name: 'BTC' }, eth: { url: '', name: 'ETH' } });

test('an entry opens its page and takes its coin along; one that is about no coin means the first', () => {
  const { asked } = open(<Menu />, menu, sites);
  expect(screen.queryByText('Get the app')).toBeNull();
  expect(screen.queryByText('Hidden')).toBeNull();
  screen.getByText('Wallet 1 BTC  🔒0.5 BTC');
  fireEvent.press(screen.getByText('Ethereum'));
  fireEvent.press(screen.getByText('Home'));
  // The order is checked too: welcome and menu close, then the coin changes, and the page is asked
  // for last. `eth` is among the sites; `home` is not, and so gives `btc`.
  expect(asked).toEqual([
    ['CLOSE_WELCOME', undefined],
    ['CLOSE_MENU', undefined],
    ['CHANGE_COIN_CURRENCY', { coinCurrency: 'eth' }],
    ['GOTO_PAGE', { sref: 'root.landing({"mode":"eth"})' }],
    ['CLOSE_WELCOME', undefined],
    ['CLOSE_MENU', undefined],
    ['CHANGE_COIN_CURRENCY', { coinCurrency: 'btc' }],
    ['GOTO_PAGE', { sref: 'root.landing({"mode":"home"})' }],
  ]);
});

test('the open page is marked, also where it is written with blanks', () => {
  const { change } = open(<Menu />, menu);
  const marked = () => screen.getAllByRole('button', { selected: true }).length;
  // The fixture's reference has no blank after the colon, so comparing the plain strings would
  // mark nothing.
  change(actions.activeMenuItem('root.landing({"mode": "eth"})'));
  // "Home" leads to `root.landing` as well, but with another mode, and must not count.
  expect(marked()).toBe(1);
});

test('an update leads to the store of the phone, whose address no browser knows', () => {
  // Watched but not replaced, to show that the link of this entry does not go the usual way.
  const openURL = jest.spyOn(ShellNativeServices, 'openURL');
  const { asked } = open(<Menu />, menu);
  fireEvent.press(screen.getByText('Update'));
  expect(openStorePage).toHaveBeenCalled();
  expect([asked, openURL.mock.calls]).toEqual([[], []]); // the menu stays open
});

test('the language changes between English and that of the market', () => {
  const { asked, change } = open(
    <Menu />,
    menu,
    actions.setCountryCodeAction('vn'),
    actions.setLanguageCodeAction('vi'),
  );
  fireEvent.press(screen.getByText('Tiếng Việt'));
  // With English set, the same entry has to lead back: `vn-en` becomes plain `vn`.
  change(actions.setLanguageCodeAction('en'));
  fireEvent.press(screen.getByText('Tiếng Việt'));
  // `toMatchObject` lets a payload hold more than the path, but there must be exactly two such
  // actions.
  expect(asked.filter(one => (one as string[])[0] === 'CHANGE_COUNTRY')).toMatchObject([
    [expect.anything(), { countryPath: 'vn-en' }],
    [expect.anything(), { countryPath: 'vn' }],
  ]);
});

test('four presses on the version, each soon after the last, send a bug report; fewer never do', () => {
  jest.useFakeTimers();
  const { asked } = open(<Menu />);
  const press = (times: number) => {
    for (let i = 0; i < times; i += 1) fireEvent.press(screen.getByText('1.0.0'));
  };
  press(3);
  // A pause of 2000 ms ends the run. The next three presses count from one again, so six in two
  // halves send nothing.
  act(() => void jest.advanceTimersByTime(2000));
  press(3);
  expect(asked).toEqual([]);
  act(() => void jest.advanceTimersByTime(1900));
  // A pause of 1900 ms keeps the run going: the first of these is the fourth press and sends the
  // report, and the two after it send no second one.
  press(3);
  expect(asked).toEqual([['SEND_BUG_REPORT', undefined]]);
  // The tests below would otherwise run on the fake clock.
  jest.useRealTimers();
});

test('while the market is being chosen, the menu leads nowhere else', () => {
  open(<Menu />, menu, actions.openWelcome());
  expect(screen.queryByText('Home')).toBeNull();
  // The profile is still there, so the menu is drawn and merely leaves its entries out.
  screen.getByLabelText('profileItem');
});

test('the way back closes the menu, and leaves the page where it is', () => {
  const { asked } = open(<MenuPanel>{null}</MenuPanel>, menu, actions.openMenu());
  // `fireEvent` looks for `onRequestClose` on this element and then on its ancestors, and so finds
  // the handler of the panel around it.
  fireEvent(screen.getByLabelText('profileItem'), 'requestClose');
  expect(screen.queryByLabelText('profileItem')).toBeNull();
  expect(asked).toEqual([['CLOSE_MENU', undefined]]);
});

test('a press on a market chooses it; what stands for none does not', () => {
  const countries = [{ country_code: 'vn', name: 'Vietnam', locale: 'vi' }];
  const { asked, change } = open(<WelcomeContainer />, actions.setCountries(countries));
  expect(screen.toJSON()).toBeNull();
  change(actions.openWelcome());
  fireEvent.press(screen.getByLabelText('picker_item_unselected'));
  expect(asked).toEqual([]);
  // The fixture holds no flag; the one after the name comes from the code `vn`.
  fireEvent.press(screen.getByText('Vietnam 🇻🇳'));
  expect(asked).toEqual([
    ['CHANGE_COUNTRY', { countryPath: 'vn', reloadRequired: true }],
    ['CLOSE_WELCOME', undefined],
  ]);
});

test('only whoever has no coin yet is asked for one', () => {
  const { asked, change } = open(<WelcomeContainer />, sites, actions.openWelcome());
  // A fresh store counts as having a coin, so the choice of a country comes first.
  screen.getByTestId('country_picker');
  // Without a coin, the same open view turns to the coins, with their names from `sites`.
  change(actions.setCoinCurrencyAction(''));
  fireEvent.press(screen.getByText('ETH'));
  expect(asked).toEqual([
    ['CHANGE_COIN_CURRENCY', { coinCurrency: 'eth' }],
    ['CLOSE_WELCOME', undefined],
  ]);
});

test('the search stays above its results, and goes when one of them opens', () => {
  // `Header` needs both: the published flag, and an address that counts as the home page. No
  // `navigationUri` is set, so it checks `currentUri`, and `/home/vn` passes.
  const home = [
    actions.setServerEnv({ global_search_published: true }),
    actions.setWebUriAction('https://a.test/home/vn'),
  ];
  const { change } = open(<Header />, ...home, actions.activeMenuItem('root.landing'));
  // The effect that ends a search runs when `activeSref` changes. `root.landing` was set before,
  // so it does not close what this press opens.
  fireEvent.press(screen.getByRole('button'));
  change(actions.activeMenuItem('root.globalSearch'));
  screen.getByTestId('global-search-input');
  change(actions.activeMenuItem('root.offerDetails'));
  expect(screen.queryByTestId('global-search-input')).toBeNull();
});

test('the page is told what somebody looks for, as it was typed, by either way', () => {
  const { asked } = open(<GlobalSearchPageHeader backColor="#000000" />);
  const field = screen.getByTestId('global-search-input');
  fireEvent.press(screen.getByText('Search'));
  // The blanks at both ends and the second colon have to arrive unchanged.
  fireEvent.changeText(field, ' btc: now? ');
  fireEvent.press(screen.getByText('Search'));
  // The keyboard's submit key brings the text in its event, and must tell the page the same as the
  // button does.
  fireEvent(field, 'submitEditing', { nativeEvent: { text: ' btc: now? ' } });
  // No `onBack` was given, so this press has nothing to call and must add no fourth row.
  fireEvent.press(screen.getByLabelText('backButton'));
  expect(asked.map(one => (one as string[])[1])).toEqual([
    'GLOBAL_SEARCH:',
    'GLOBAL_SEARCH: btc: now? ',
    'GLOBAL_SEARCH: btc: now? ',
  ]);
});
