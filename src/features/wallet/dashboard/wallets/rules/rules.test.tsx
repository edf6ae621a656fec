/*
 * Checks the wallet rules without drawing the page. openWalletMarket sets the server settings that
 * the rules read, so it comes before them in each test; only the closed operations need a store
 * too, because that hook also looks at the current user.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { assignStore, createAppStore } from '@/core/store';
import { openWalletMarket } from '@/testing/wallet';
import type { WalletListItem } from '../records';
import {
  baseWalletList,
  checkExchangeAllowed,
  checkSwapAllowed,
  checkWalletItemClickEnabled,
  getCurrencyName,
  hasBalance,
  narrowed,
  useCheckIsOperationDisabled,
} from '.';

/**
 * The whole balance is free and nothing is locked, unless facts say otherwise.
 */
const item = (currency: string, balance: string, facts: Partial<WalletListItem> = {}): WalletListItem => ({
  currency,
  currencyName: getCurrencyName(currency),
  currencyType: 'coin',
  balance,
  availableBalance: balance,
  frozenBalance: '0',
  ...facts,
});
const vnd = item('vnd', '0', { currencyType: 'fiat' });

// okt and luna have accounts with 5 but aren't among the listed codes, so they are left out. eth
// is listed twice and is an altcoin besides, yet appears once.
test('the list holds what can be held, once, and nothing that the exchange gave up', () => {
  openWalletMarket({ altcoin_currencies: ['kovra', 'eth', 'artuvotokenid2'] });
  const list = (facts: object) =>
    baseWalletList({
      items: [vnd, item('okt', '5'), item('luna', '5')],
      listedCodes: ['btc', 'eth', 'kovra', 'eth'],
      isArtuvoShown: false,
      ...facts,
    });
  const codes = (wallets: WalletListItem[]) => wallets.map(one => one.currency);
  expect(codes(list({}))).toEqual(['vnd', 'btc', 'eth', 'kovra']);
  // Money stays although it is empty.
  expect(codes(narrowed(list({}), { hidesEmpty: true }))).toEqual(['vnd']);
  expect(codes(list({ items: [], listedCodes: ['artuvotokenid2'] }))).toEqual(['artuvotokenid2']);

  // As an altcoin the token was listed without the flag. As a mere depositable coin it needs
  // isArtuvoShown.
  openWalletMarket({ depositable_and_withdrawable_coins: ['artuvotokenid2'] });
  expect(codes(list({ listedCodes: ['artuvotokenid2'] }))).toEqual(['vnd']);
  expect(codes(list({ listedCodes: ['artuvotokenid2'], isArtuvoShown: true }))).toEqual(['vnd', 'artuvotokenid2']);
});

// usdt counts down to its eighth digit, kovra to its second. Either part is enough, free or
// locked.
test.each([
  ['usdt', '0.00000001', '0', true],
  ['kovra', '0.009', '0', false],
  ['kovra', '0', '0.01', true],
  ['btc', '0.000000009', '0', false],
])('%s with %s free and %s locked has a balance: %s', (currency, availableBalance, frozenBalance, expected) => {
  openWalletMarket();
  expect(hasBalance(item(currency, '0', { availableBalance, frozenBalance }))).toBe(expected);
});

test('what can be done with a currency', () => {
  openWalletMarket({ country_fiat_deposits: {} });
  const pools = { a: { token0: 'btc', token1: 'nft1' } };
  expect([checkExchangeAllowed('vndk', 'coin'), checkExchangeAllowed('vnd', 'fiat')]).toEqual([false, true]);
  // Case doesn't matter, an nft is refused even though a pool holds it, and eth is in no pool.
  expect(['BTC', 'nft1', 'eth'].map(one => checkSwapAllowed(one, pools))).toEqual([true, false, false]);
  expect([checkWalletItemClickEnabled('vnd', 'fiat'), checkWalletItemClickEnabled('btc', 'coin')]).toEqual([
    false,
    true,
  ]);
});

test('the exchange closes operations by list, by network and for contestants', () => {
  openWalletMarket({
    fiat_restrictions: { deposit: ['vnd'] },
    coin_restrictions: { withdrawal: { tron: ['usdt'], ethereum: ['eth'] }, amm: ['btc'] },
  });
  const { appStore } = createAppStore({ features: [sessionFeature], report: console.error });
  assignStore(appStore);
  // Renders the hook anew at each call. The function it returned earlier keeps the user and lists
  // of its own render.
  const check = () => {
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
    return renderHook(useCheckIsOperationDisabled, { wrapper }).result.current;
  };
  const isOff = check();
  expect([isOff('deposit', 'vnd'), isOff('withdrawal', 'usdt'), isOff('amm', 'btc')]).toEqual([true, true, true]);
  // Only the first network is looked at, so eth, closed on the second, counts as open. Closing amm
  // doesn't close swap.
  expect([isOff('withdrawal', 'eth'), isOff('swap', 'btc'), isOff('deposit', 'btc')]).toEqual([false, false, false]);

  act(() => void appStore.dispatch(setCurrentUser({ id: 3, username: 'linh', investment_contest_enabled: true })));
  // A contestant can't deposit any currency, listed or not, but may still swap.
  expect([check()('deposit', 'btc'), check()('swap', 'btc')]).toEqual([true, false]);
});
