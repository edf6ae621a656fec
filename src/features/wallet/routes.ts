/*
 * Builds the table of the wallet's addresses, with the access and page settings that go with each.
 * `routes` is a function because the currency codes come from the environment, which is read when
 * it is called. The codes become part of an address pattern, so a details address with another
 * code doesn't fit it.
 */
import { getServerEnvFromStore } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import type { RoutesMap } from '@/core/location/records';
import { USERNAME } from '@/core/session/access';

/**
 * `as const` keeps `'user'` a literal type, where a plain object would widen it to `string`.
 */
const forUsers = { access: 'user' } as const;
const fiat = { access: 'user', noSEO: true } as const;
/**
 * Spreads `fiat`, so whatever changes there reaches the detail pages too.
 */
const fiatDetails = { ...fiat, backgroundColor: 'violettwo50' };
/** Currency codes as the alternatives of a pattern. They come from the server, so they are taken as plain text. */
const anyOf = (...lists: (string[] | undefined)[]) =>
  lists.map(list => (list ?? []).map(code => code.replace(/[^\w]/g, '\\$&')).join('|')).join('|');

/** The user's money: balances, deposits, withdrawals and what moved. */
export const routes = () => {
  // Lists `['btc', 'eth']` and `['vnd']` are joined to `btc|eth|vnd`. A missing list counts as
  // empty.
  const currencies = anyOf(
    COIN_CURRENCY_CONFIG.coin_currencies,
    getServerEnvFromStore<string[]>('fiat_wallet_currencies'),
    getServerEnvFromStore<string[]>('fiat_tokens'),
    getServerEnvFromStore<string[]>('altcoin_currencies'),
  );

  // Some addresses fit more than one pattern: `/fiat-deposit-creation/stitch-lba-redirect` also
  // fits `/fiat-deposit-creation/:currency`. The fixed ones stand first, which matters wherever
  // the first match wins. Ids take digits only, so `/p2p-banking/create` can't be read as an id.
  return {
    'root.dashboard.wallets': {
      url: '/dashboard/wallets',
      queryParams: ['currency', 'action', 'historyType'],
      data: { ...forUsers, title: 'dashboard_wallet', noTitle: true },
    },
    'root.currencies.details': {
      url: `/:currencyType(coin|fiat)-details/:currency(${currencies})?`,
      data: { access: 'user' },
    },
    'root.depositCoinDetails': {
      url: '/deposit-coin/:id(\\d+)',
      data: { access: 'user', title: 'deposit', noTitle: true },
    },
    'root.withdrawalCoin': { url: '/withdrawal-coin/:coinCurrency', data: forUsers },
    'root.withdrawalCoinDetails': { url: '/withdrawal-coin-details/:id(\\d+)', data: forUsers },
    'root.coin-info': { url: '/coin-info' },
    'root.donate': { url: `/pay/:username(${USERNAME})` },
    'root.fiatDepositCreationStitchLBARedirectInit': {
      url: '/fiat-deposit-creation/stitch-lba-redirect',
      data: { ...fiat, leadsOn: true },
    },
    'root.fiatDepositDetailsStitchPARedirectInit': {
      url: '/fiat-deposit-details/stitch-pa-redirect',
      data: { ...fiat, leadsOn: true },
    },
    'root.fiatDepositDetails': {
      url: '/fiat-deposit-details/:id(\\d+)?',
      data: { ...fiatDetails, noFooterMargin: true },
    },
    'root.fiatDepositDetailsStitchPARedirect': {
      url: '/fiat-deposit-details/stitch-pa-redirect/:id(\\d+)?',
      data: { ...fiatDetails, noFooterMargin: true },
    },
    'root.fiatDepositCreation': { url: '/fiat-deposit-creation/:currency', data: fiat },
    'root.fiatDepositCreationWithAmount': { url: '/fiat-deposit-creation/:currency/:amount', data: fiat },
    'root.fiatDepositCreationLinkStitchRedirect': {
      url: '/fiat-deposit-creation/stitch-lba-redirect/:currency/:amount/:code/:state',
      data: fiat,
    },
    'root.fiatWithdrawalDetails': { url: '/fiat-withdrawal-details/:id(\\d+)?', data: fiatDetails },
    'root.fiatWithdrawalCreation': { url: '/fiat-withdrawal-creation/:currency', data: fiat },
    'root.p2pBanking': { url: '/p2p-banking/:id(\\d+)?', data: fiat },
    'root.p2pBankingCreate': { url: '/p2p-banking/:action(create)?', data: fiat },
  } satisfies RoutesMap;
};
