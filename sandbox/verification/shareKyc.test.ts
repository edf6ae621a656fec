/*
 * Checks that a result can be shared only after a known wallet has been named, that naming the
 * same wallet again keeps it, and that another wallet sets it back to `none`.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a result goes to a known wallet alone, and another wallet begins anew', async () => {
  const nam = exchange.as('nam');
  const path = '/api/v1/share_kyc_results';
  const come = async (wallet_address: string) =>
    (await nam('POST', `${path}/wallet_address`, { wallet_address })).status;
  expect(await come('0xbad')).toBe(422);
  // The refused wallet wasn't stored, so there is nothing to share with.
  expect((await nam('POST', path, { status: 'finished' })).status).toBe(422);

  expect(await come('0xabc1')).toBe(200);
  expect((await nam('POST', path, { status: 'finished' })).body).toEqual({ status: 'finished' });
  expect(await come('0xabc1')).toBe(200);
  expect((await nam('GET', path)).body).toEqual({ status: 'finished', wallet_address: '0xabc1' });
  await come('0xabc2');
  expect((await nam('GET', path)).body.status).toBe('none');
});
