import Big from 'big.js';
import type { CoinAccount, FiatAccount } from '@/core/accounts/records';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { ownableCoins } from '../environment/coins';
import { countries } from '../environment/countries';
import { moneySettings } from '../environment/money';
import { marketPrices } from '../market';
import { ownAddresses } from './ownAddresses';

const DAY = 24 * 60 * 60 * 1000;

/** Money of a country is kept as its token: the wallet's "vnd" is the ledger's "vndk". */
export const tokenOf = (currency: string) => moneySettings.currency_to_fiat_token?.[currency.toUpperCase()];
export const moneyOf = (token: string) =>
  Object.entries(moneySettings.currency_to_fiat_token ?? {})
    .find(([, one]) => one === token)?.[0]
    .toLowerCase();

export const isCoin = (code: string) => ownableCoins.includes(code);

/** What the ledger has of a user, as the wallet tells it. */
export const walletAccounts = service(sandbox => {
  const { ledger, clock } = sandbox;
  const market = marketPrices(sandbox);
  /** What a day of moving prices did to what somebody had, and to what came and went meanwhile. */
  const oneDayPnl = (user: SandboxUser, currency: string) => {
    const since = clock.now() - DAY;
    const now = market.usd(currency);
    const gained = (amount: Big, at: number) => now.minus(market.usdAt(currency, at)).times(amount);
    let held = new Big(0);
    let pnl = new Big(0);
    for (const { balance, at } of ledger.changes(user.id, currency).reverse()) {
      pnl = pnl.plus(gained(new Big(balance).minus(held), Math.max(at * 1000, since)));
      held = new Big(balance);
    }
    return pnl.toFixed(2);
  };
  const amounts = (user: SandboxUser, currency: string) => {
    const { balance, frozen } = ledger.account(user.id, currency);
    return {
      user_id: user.id,
      balance,
      available_balance: ledger.available(user.id, currency).toFixed(),
      frozen_balance: frozen,
      liability_amount: '0',
      one_day_pnl_in_usd: oneDayPnl(user, currency),
    };
  };
  const coin = (user: SandboxUser, code: string): CoinAccount => ({
    ...amounts(user, code),
    type: 'coin',
    currency: code,
    coin_currency: code,
    coin_address_channel: `${user.id}:coin_address_${code}`,
    address_with_type_arr: ownAddresses(sandbox).of(user, code),
  });
  const fiat = (user: SandboxUser, currency: string, token: string): FiatAccount => ({
    ...amounts(user, token),
    type: 'fiat',
    currency,
  });

  return {
    coin,
    fiat,
    coins: (user: SandboxUser) =>
      ledger
        .currencies(user.id)
        .filter(isCoin)
        .map(code => coin(user, code)),
    /** The money that somebody has, and always the one of the own country. */
    fiats(user: SandboxUser) {
      const home = countries[user.record.country_code ?? '']?.fiatToken;
      const tokens = new Set([...(home ? [home] : []), ...ledger.currencies(user.id)]);
      return [...tokens].flatMap(token => {
        const currency = moneyOf(token);
        return currency ? [fiat(user, currency, token)] : [];
      });
    },
  };
});
