/*
 * Stores the addresses that users save, answers whether a target is among them, and serves the
 * requests that list, add and remove them. All users share one list in the service, and each entry
 * carries its owner's id, which every lookup filters by. Saving and removing need an accepted
 * authenticator code, but the service itself asks for none, so direct callers such as the sample
 * data below skip that check.
 */
import { onlyNetworkOf, takesCoin } from '@/features/wallet/coin/address-check';
import {
  ADDRESS_IN_USE,
  type SavedAddress,
  type SavedAddressRequest,
} from '@/features/wallet/coin/saved-addresses/records';
import { accountSafety } from '../account/accountSafety';
import { authenticator } from '../account/authenticator';
import { said } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { forPeople } from '../core/people';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { coinCurrencyConfig } from '../environment/coins';

/** Where coins go. */
type Target = Pick<SavedAddress, 'coin_address'> &
  Partial<Pick<SavedAddress, 'coin_currency' | 'coin_layer' | 'destination_tag'>>;

/**
 * Address and tag have to be equal in every case; after that it depends on whether the saved
 * address is for one coin or for all coins of a network.
 */
function isSame(saved: SavedAddress, { coin_address, coin_currency, coin_layer, destination_tag }: Target) {
  // With another tag the coins are somebody else's.
  if (saved.coin_address !== coin_address || saved.destination_tag !== (destination_tag ?? '')) return false;
  // A missing network may be null, undefined or empty, and all three count as the same.
  const isOnNetwork = (saved.coin_layer ?? '') === (coin_layer ?? '');
  // An address for a named coin needs the same coin and the same network: usdt on tron doesn't
  // cover usdt on bsc.
  if (saved.coin_currency !== '') return isOnNetwork && saved.coin_currency === coin_currency;
  // A network's own coin, such as ETH, travels without naming it.
  return isOnNetwork || (!coin_layer && saved.coin_layer === onlyNetworkOf(coin_currency ?? ''));
}

/** The addresses that people keep. With their whitelist on, coins may go nowhere else. */
export const savedAddresses = service(() => {
  // In order of saving; of() turns a filtered copy around, so the list itself stays as it is.
  const all: { owner: number; record: SavedAddress }[] = [];
  // Only ever grows, so the id of a removed address is not given out again.
  let lastId = 0;
  /** Newest first. */
  const of = ({ id }: SandboxUser) => all.flatMap(({ owner, record }) => (owner === id ? [record] : [])).reverse();
  return {
    of,
    has: (user: SandboxUser, target: Target) => of(user).some(saved => isSame(saved, target)),
    // Takes duplicates as they come. Callers who don't want them ask has() first, as the POST
    // route does.
    add(user: SandboxUser, address: Omit<SavedAddress, 'id'>) {
      lastId += 1;
      all.push({ owner: user.id, record: { ...address, id: lastId } });
    },
    remove(user: SandboxUser, id: number) {
      // The owner is compared too, so somebody else's id ends like one that doesn't exist. An id
      // that is no number becomes NaN, which equals nothing and ends there as well.
      const at = all.findIndex(({ owner, record }) => owner === user.id && record.id === id);
      if (at < 0) missing('This address was deleted before.', 'Địa chỉ này đã bị xóa trước đó.');
      all.splice(at, 1);
    },
  };
});

const path = '/api/v1/settings/saved_addresses';

/** Forms send more than an address has. */
function addressOf(body: Partial<SavedAddressRequest>): Omit<SavedAddress, 'id'> {
  // Whatever isn't text counts as empty, so a wrongly typed field is treated like one left out.
  const text = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
  const coin_address = text(body.coin_address);
  const address_name = text(body.address_name);
  if (!coin_address || !address_name)
    refuse('Enter the address and a name for it.', 'Hãy nhập địa chỉ và tên cho địa chỉ đó.');
  return {
    coin_address,
    address_name,
    destination_tag: text(body.destination_tag),
    coin_currency: text(body.coin_currency),
    coin_layer: text(body.coin_layer) || null,
    withdrawal_type: text(body.withdrawal_type) || 'withdraw_to_wallet',
  };
}

export const savedAddressRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const addresses = savedAddresses(sandbox);
  const codes = authenticator(sandbox);

  api.get<{ Querystring: PageQuery }>(path, async request => {
    // The query is spread last, so a per_page in it replaces the 10.
    const { items, meta } = pageOf(addresses.of(signedIn(request)), { per_page: '10', ...request.query });
    return { saved_addresses: items, meta };
  });
  api.get<{ Params: { coin: string } }>(`${path}/:coin`, async request =>
    addresses
      .of(signedIn(request))
      .filter(one => takesCoin(one, request.params.coin, coinCurrencyConfig.coin_to_layers?.[request.params.coin])),
  );
  api.post<{ Body: SavedAddressRequest }>(path, async request => {
    const user = signedIn(request);
    const address = addressOf(request.body);
    // Comes before the code check, so a duplicate gets this answer whatever code was sent with it.
    if (addresses.has(user, address))
      refuse("You've saved this address already.", 'Bạn đã lưu địa chỉ này rồi.', ADDRESS_IN_USE);
    if (!codes.accepts(request, request.body.authy_code)) return { wrong_authy: true };
    addresses.add(user, address);
    // With the whitelist on, a new address opens a way out that was closed before, so the owner is
    // told. With it off, saving one permits nothing new.
    if (user.record.withdrawal_whitelist_enabled)
      accountSafety(sandbox).changed(
        user,
        said(`Coins can go to "${address.address_name}" now`, `Từ nay coin có thể đến "${address.address_name}"`),
      );
    return { success: true };
  });
  api.post<{ Params: { id: string }; Body: { authy_code?: string } }>(`${path}/:id/remove`, async request => {
    const user = signedIn(request);
    if (!codes.accepts(request, request.body.authy_code)) return { wrong_authy: true };
    addresses.remove(user, Number(request.params.id));
    return { success: true };
  });

  forPeople(sandbox, { linh: true }, user => {
    const own = { destination_tag: '', withdrawal_type: 'withdraw_to_wallet' };
    // No coin_layer here: isSame reads that as an empty network, which fits a btc target that
    // names none.
    addresses.add(user, {
      ...own,
      address_name: 'Ví lạnh',
      coin_address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq',
      coin_currency: 'btc',
    });
    addresses.add(user, {
      ...own,
      address_name: 'Minh',
      coin_address: 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8',
      coin_currency: 'usdt',
      coin_layer: 'tron',
    });
  });
};
