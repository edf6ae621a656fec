/*
 * Answers the wallet's questions about coin accounts, money accounts, the daily quota and the
 * names of coins. It changes nothing: it checks the code in the query and leaves the amounts to
 * `walletAccounts` and `dailyQuota`.
 */
import type { CoinInfoRecord } from '@/features/wallet/dashboard/wallets/coin-info/records';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { isCoin, tokenOf, walletAccounts } from './accounts';
import { dailyQuota } from './withdrawals/dailyQuota';

export const accountRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const accounts = walletAccounts(sandbox);

  api.get('/api/v1/users/coin_accounts', async request => accounts.coins(signedIn(request)));
  api.get<{ Querystring: { coin_currency?: string } }>('/api/v1/coin_accounts/me', async request => {
    const { coin_currency: code = '' } = request.query;
    // A missing code has become an empty text by now and goes through the same check as a wrong
    // one.
    if (!isCoin(code)) missing(`There is no coin "${code}".`, `Không có coin "${code}".`);
    return accounts.coin(signedIn(request), code);
  });

  api.get('/api/v1/fiat_accounts', async request => ({ fiat_accounts: accounts.fiats(signedIn(request)) }));
  api.get<{ Querystring: { currency?: string } }>('/api/v1/fiat_accounts/me', async request => {
    const { currency = '' } = request.query;
    const token = tokenOf(currency);
    if (!token) missing(`There is no ${currency.toUpperCase()} wallet.`, `Không có ví ${currency.toUpperCase()}.`);
    // The account needs both names: the ledger is asked by token, while the answer shows the
    // currency in small letters, such as `vnd` for `vndk`.
    return accounts.fiat(signedIn(request), currency.toLowerCase(), token);
  });

  api.get<{ Querystring: { coin_currency?: string } }>('/api/v1/users/daily_remaining_quota', async request => {
    // One quota in USD for all coins: the coin in the query is only handed back.
    const amount = dailyQuota(sandbox).left(signedIn(request)).toFixed(2);
    return { coin_currency: request.query.coin_currency, currency: 'USD', amount };
  });

  api.get('/api/v1/coins/info', async (): Promise<{ coins_info: CoinInfoRecord[] }> => {
    const { coin_currencies: codes, coin_names: names } = coinCurrencyConfig;
    // A coin without a name of its own is shown by its code in capitals.
    return { coins_info: codes.map(currency => ({ currency, name: names[currency] ?? currency.toUpperCase() })) };
  });
};
