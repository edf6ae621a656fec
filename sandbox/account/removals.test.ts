/*
 * Follows a request to turn the authenticator off from its instruction to its end, once cancelled
 * and once left until its minute is over.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a selfie turns a lost authenticator off, unless its owner takes the request back', async () => {
  const thandi = exchange.as('thandi');
  const path = '/api/v1/action_verifications';
  const selfie_url = await exchange.upload('thandi', 'me.png');
  const ask = async () => {
    const { hand_written_content } = (await thandi('GET', `${path}/instruction`)).body;
    const selfie = { action: 'disable_authenticator!', selfie_url };
    // Words other than those just handed out are refused, even with a proper action and picture.
    expect((await thandi('POST', path, { ...selfie, hand_written_content: 'yesterday' })).status).toBe(422);
    return (await thandi('POST', path, { ...selfie, hand_written_content })).body.id;
  };
  const isOn = async () => (await thandi('GET', '/api/v1/users/me')).body.authenticator_enabled;

  const first = await ask();
  // Requests are looked up among the caller's own, so somebody else's number finds nothing.
  expect((await exchange.as('linh')('POST', `${path}/${first}/cancel`)).status).toBe(404);
  expect((await thandi('POST', `${path}/${first}/cancel`)).status).toBe(200);
  // The full review time: had the request not been cancelled, the app would be off after it.
  exchange.sandbox.clock.advance(60_000);
  expect(await isOn()).toBe(true);

  await ask();
  exchange.sandbox.clock.advance(60_000);
  expect(await isOn()).toBe(false);
});
