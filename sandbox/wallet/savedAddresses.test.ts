/*
 * Checks the saved addresses from both sides: through the requests a signed-in user makes, and
 * through the service that other code asks whether a target is saved. The first test walks one
 * address from a refused save to its removal, so its steps depend on their order. The second puts
 * an address into the service directly and looks only at matching.
 */
import { useExchange } from '../testing';
import { savedAddresses } from './savedAddresses';

const exchange = useExchange();
const path = '/api/v1/settings/saved_addresses';
const tron = { coin_currency: 'usdt', coin_layer: 'tron', coin_address: 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8' };

test('only a right code saves and deletes an address, and both are for their owner', async () => {
  const user = exchange.sandbox.users.named('thandi');
  const thandi = exchange.as('thandi');
  const ask = async (...request: Parameters<typeof thandi>) => (await thandi(...request)).body;
  const save = (authy_code = '', facts: object = {}) =>
    ask('POST', path, { ...tron, address_name: 'Cold', destination_tag: '', ...facts, authy_code });
  const saved = async () => (await ask('GET', path)).saved_addresses;

  // A wrong code is an ordinary answer with a flag in it, and it must leave the list empty.
  expect(await save('000000')).toEqual({ wrong_authy: true });
  expect(await saved()).toEqual([]);
  const code = user.authenticatorCode?.();
  expect(await save(code)).toEqual({ success: true });
  // The same code is sent again on purpose: a duplicate is refused before the code is looked at.
  expect(await save(code)).toMatchObject({ error_code: 'saved_address_in_use' });
  const [{ id }] = await saved();

  expect(savedAddresses(exchange.sandbox).has(user, tron)).toBe(true);
  expect(savedAddresses(exchange.sandbox).has(user, { ...tron, coin_layer: 'bsc' })).toBe(false);
  // The address was saved with an empty tag, so the same address with tag 7 is another
  // destination.
  expect(savedAddresses(exchange.sandbox).has(user, { ...tron, destination_tag: '7' })).toBe(false);

  const remove = (authy_code?: string) => thandi('POST', `${path}/${id}/remove`, { authy_code });
  expect((await remove('000000')).body).toEqual({ wrong_authy: true });
  expect((await exchange.as('linh')('POST', `${path}/${id}/remove`, {})).body).toEqual({ wrong_authy: true });
  expect(await saved()).toHaveLength(1);
  expect((await remove(user.authenticatorCode?.())).body).toEqual({ success: true });
  expect(await saved()).toEqual([]);
});

test('an address for every coin of its network counts for each of them', () => {
  const addresses = savedAddresses(exchange.sandbox);
  const user = exchange.sandbox.users.named('thandi');
  // An empty coin_currency stands for every coin on the network.
  addresses.add(user, { ...tron, coin_currency: '', address_name: 'All', destination_tag: '' });
  expect(addresses.has(user, tron)).toBe(true);
  // No network is named here, so this matches only because tron is the one network that trx has.
  expect(addresses.has(user, { coin_currency: 'trx', coin_address: tron.coin_address })).toBe(true);
  expect(addresses.has(user, { ...tron, coin_layer: 'ethereum' })).toBe(false);
});
