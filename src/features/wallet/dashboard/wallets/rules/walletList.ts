import { useState } from 'react';
import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { selectAccountInfo } from '@/core/accounts';
import type { AnyAccount } from '@/core/accounts/records';
import { countryCodeToCurrency, toLowerCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { selectIsEmptyExchangeRates } from '@/core/market';
import { selectCurrentUser, selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import type { WalletListItem } from '../records';
import { isAltcoin, isDepositableAndWithdrawableCoin } from './capabilities';
import {
  getCurrencyName,
  getSpokenName,
  hasBalance,
  higherBtcEquivalentFirst,
  higherUsdEquivalentFirst,
  isFiat,
  projectOf,
} from './itemRules';
import {
  selectAltcoinCurrenciesFromServerEnv,
  selectDepositableAndWithdrawableCoinsFromServerEnv,
  selectEnvSettingsMlmEnabled,
  selectIsArtuvotokenid2EnabledFromServerEnv,
} from './settings';

interface BaseList {
  /** What the user has accounts of. */
  items: WalletListItem[];
  /** Coins that are shown also without an account. */
  listedCodes: string[];
  isArtuvoShown: boolean;
}

const emptyItem = (currency: string): WalletListItem => ({
  currency,
  currencyName: getCurrencyName(currency),
  currencyType: 'coin',
  balance: 0,
  availableBalance: 0,
  frozenBalance: 0,
  liabilityAmount: 0,
});

/** Money first, then coins that come and go, then those that are only held here; each group by its worth. */
export function baseWalletList({ items, listedCodes, isArtuvoShown }: BaseList) {
  const held = new Set(items.map(item => item.currency));
  const missing = [...new Set(listedCodes)].filter(code => !held.has(code));
  const shown = [...items, ...missing.map(emptyItem)].filter(item => item.currency !== 'okt');

  const coins = shown.filter(item => !isFiat(item));
  const isMovable = ({ currency }: WalletListItem) => isDepositableAndWithdrawableCoin(currency);
  const movable = coins.filter(item => isMovable(item) && (isArtuvoShown || item.currency !== 'artuvotokenid2'));
  const others = coins.filter(item => !isMovable(item) && isAltcoin(item.currency));
  return [
    ...shown.filter(isFiat).sort(higherUsdEquivalentFirst),
    ...movable.sort(higherBtcEquivalentFirst),
    ...others.sort(higherBtcEquivalentFirst),
  ];
}

/** Makes the row of one currency, and the same object until something in it changes. */
export const createCurrencyAccountSelector = (currency: string) =>
  createSelector(
    [
      (account: AnyAccount) => account.balance,
      (account: AnyAccount) => account.available_balance,
      (account: AnyAccount) => account.type,
      (account: AnyAccount) => account.frozen_balance,
      (account: AnyAccount) => account.liability_amount,
    ],
    (balance, availableBalance, type, frozenBalance, liabilityAmount): WalletListItem => ({
      currency,
      currencyName: getCurrencyName(currency),
      currencyType: type === 'fiat' ? 'fiat' : 'coin',
      balance,
      availableBalance,
      frozenBalance,
      liabilityAmount,
    }),
  );

/** A look at another country's market opens an account there. While it is empty nobody needs to see it. */
const isLeftByVisit = ({ type, currency, balance }: AnyAccount, ownMoney: string[]) =>
  type === 'fiat' && Number(balance) === 0 && !ownMoney.includes(toLowerCase(currency));

function createItemsSelector() {
  const makers = new Map<string, ReturnType<typeof createCurrencyAccountSelector>>();
  const itemOf = (account: AnyAccount) => {
    const make = makers.get(account.currency) ?? createCurrencyAccountSelector(account.currency);
    makers.set(account.currency, make);
    return make(account);
  };
  return createSelector(
    [
      (state: RootState) => selectAccountInfo(state, selectUserId(state)),
      (state: RootState) => selectCurrentUser(state)?.country_code,
      () => SERVER_ENV.current_currency,
    ],
    (accounts = {}, country, money) => {
      const own = [money, countryCodeToCurrency(country)].map(toLowerCase);
      return Object.values(accounts).flatMap(entry =>
        entry && !(money && isLeftByVisit(entry.account, own)) ? [itemOf(entry.account)] : [],
      );
    },
  );
}

/** "US dollar" is also found as "usdollar". */
const matches = ({ currency, currencyName }: WalletListItem, text: string) => {
  const names = [currencyName, getSpokenName(currency)].map(toLowerCase);
  return [toLowerCase(currency), ...names, ...names.map(name => name.replace(' ', ''))].some(one => one.includes(text));
};

interface Wanted {
  hidesEmpty?: boolean;
  selected?: string;
  searchCoin?: string;
}

/** What of the list somebody wants to see. */
export function narrowed(list: WalletListItem[], { hidesEmpty, selected, searchCoin }: Wanted) {
  const text = toLowerCase(searchCoin);
  return list.filter(
    item =>
      (!hidesEmpty || isFiat(item) || hasBalance(item)) &&
      (!selected || item.currency === selected) &&
      (!text || matches(item, text)),
  );
}

/** Everything that can be held, in its order. All parts of the page share it: there may be hundreds of coins. */
const selectWholeList = createSelector(
  [
    createItemsSelector(),
    selectDepositableAndWithdrawableCoinsFromServerEnv,
    selectAltcoinCurrenciesFromServerEnv,
    (state: RootState) => selectIsArtuvotokenid2EnabledFromServerEnv(state) || !!selectEnvSettingsMlmEnabled(state),
    // The order needs prices. Later moves of theirs leave it: no row jumps away from a finger.
    () => selectIsEmptyExchangeRates(),
  ],
  (items, movable = [], altcoins = [], isArtuvoShown) =>
    // There may be hundreds of projects. Whoever owns no piece of one need not hear of it.
    baseWalletList({
      items: items.filter(item => !projectOf(item.currency) || hasBalance(item)),
      listedCodes: [...movable, ...altcoins.filter(code => !projectOf(code))],
      isArtuvoShown,
    }),
);

/** The list for one screen: narrowed anew only when something in it changes. */
export const createFilteredDataSelector = () =>
  createSelector(
    [
      selectWholeList,
      (_: RootState, hidesEmpty: boolean) => hidesEmpty,
      (_state: RootState, _hidesEmpty: boolean, selected: string) => selected,
      (_state: RootState, _hidesEmpty: boolean, _selected: string, searchCoin: string) => searchCoin,
    ],
    (list, hidesEmpty, selected, searchCoin) => narrowed(list, { hidesEmpty, selected, searchCoin }),
  );

/** The wallet at the top of the list that has something in it. */
export const useFirstWallet = () => useSelector((state: RootState) => selectWholeList(state).find(hasBalance));

/** The user's wallets: without empty coins, only the selected currency, or what fits the search text. */
export function useFilteredData(hideZeroBalance: boolean, selected: string, searchCoin: string) {
  const [select] = useState(createFilteredDataSelector);
  return useSelector((state: RootState) => select(state, hideZeroBalance, selected, searchCoin));
}
