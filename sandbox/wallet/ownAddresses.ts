import type { DepositAddress } from '@/core/accounts/records';
import { makeRandom } from '../core/random';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { coinCurrencyConfig, coinSettings } from '../environment/coins';
import { depositAddress, depositLayer } from './depositAddress';

interface Given extends DepositAddress {
  owner: SandboxUser;
  coin: string;
}

const isDepositable = (coin: string) => !!coinSettings.depositable_and_withdrawable_coins?.includes(coin);

/** The networks that a coin can come by; one that lives on its own chain has that alone. */
export const networksOf = (coin: string) =>
  isDepositable(coin) ? (coinCurrencyConfig.coin_to_layers?.[coin] ?? [depositLayer(coin) ?? coin]) : [];

/** Where users send coins to get them into their wallets: for each coin an address on each of its networks. */
export const ownAddresses = service(() => {
  // Chance of its own: who looks at a wallet must not change the market.
  const random = makeRandom(41);
  const addresses = new Map<string, Given[]>();

  /** An older one stays with its owner: it may be saved in another app. */
  const give = (owner: SandboxUser, coin: string, type: string) => {
    const address = depositAddress(coin, random, type);
    addresses.get(`${owner.id} ${coin}`)?.unshift({ owner, coin, type, address });
  };
  const all = (owner: SandboxUser, coin: string) => {
    const key = `${owner.id} ${coin}`;
    const known = addresses.get(key);
    if (known) return known;
    const fresh: Given[] = [];
    addresses.set(key, fresh);
    for (const type of networksOf(coin)) give(owner, coin, type);
    return fresh;
  };

  return {
    /** The newest on each network. */
    of: (owner: SandboxUser, coin: string): DepositAddress[] =>
      networksOf(coin).flatMap(type => {
        const newest = all(owner, coin).find(one => one.type === type);
        return newest ? [{ type, address: newest.address }] : [];
      }),
    /** Whose an address is, older ones too; nobody's here when it belongs to another exchange or app. */
    ownerOf: (coin: string, address: string, tag?: string) =>
      [...addresses.values()]
        .flat()
        .find(one => one.coin === coin && [address, `${address}?dt=${tag}`].includes(one.address)),
    give,
    /** From now on there is none, until the owner asks for one. */
    take: (owner: SandboxUser, coin: string, type: string) =>
      void addresses.set(
        `${owner.id} ${coin}`,
        all(owner, coin).filter(one => one.type !== type),
      ),
  };
});
