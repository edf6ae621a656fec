/*
 * Walks through both document checks as the app and the provider's page would, moving the clock
 * instead of waiting. The first test covers Passbase's keys and the count of failures, the second
 * how long a Sumsub check stays open.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const PASSBASE = '/api/v1/passbase_verifications';

test('what Passbase has seen counts once, and brings the second level', async () => {
  const sizwe = exchange.as('sizwe');
  await sizwe('PUT', `${PASSBASE}/fail`);
  expect((await sizwe('PUT', `${PASSBASE}/fail`)).body).toEqual({ continuous_failed_count: 2 });

  // Refused for different reasons: the first key is known but used, the second was never given
  // out.
  expect((await sizwe('POST', `${PASSBASE}/used-before`)).status).toBe(422);
  expect((await sizwe('POST', `${PASSBASE}/made-up`)).status).toBe(422);
  const { key } = (await exchange.as()('POST', '/sandbox/providers/passbase')).body;
  const saved = await sizwe('POST', `${PASSBASE}/${key}`, { verify_purpose: 'create_trade' });
  expect(saved.body).toMatch(/^2026-03-01T/);
  expect((await sizwe('POST', `${PASSBASE}/${key}`)).status).toBe(422);
  // Documents that were accepted set the two failures from above back to 0.
  expect((await sizwe('GET', `${PASSBASE}/continuous_failed_count`)).body).toEqual({ continuous_failed_count: 0 });

  // In milliseconds: the result is looked at ten seconds after the documents came in.
  exchange.sandbox.clock.advance(10_000);
  expect((await sizwe('GET', '/api/v1/users/me')).body).toMatchObject({ doc_status: 'verified', level: 2 });
});

test("Sumsub's page can be used for two minutes, from when it is opened", async () => {
  const bola = exchange.as('bola');
  const { access_token: accessToken } = (await bola('GET', '/api/v1/sumsub_verifications/sumsub_access_token')).body;
  exchange.sandbox.clock.advance(200_000); // somebody reads what to have at hand
  const open = () => exchange.as()('POST', '/sandbox/providers/sumsub', { accessToken });
  const { applicantId } = (await open()).body;
  const handIn = (username: string) =>
    exchange
      .as(username)('POST', `/api/v1/sumsub_verifications/${applicantId}`)
      .then(({ status }) => status);
  // The applicant belongs to bola, so sizwe is refused, and that attempt doesn't use it up.
  expect([await handIn('sizwe'), await handIn('bola')]).toEqual([422, 200]);
  // Exactly the 120 seconds of a check: its last moment already counts as expired.
  exchange.sandbox.clock.advance(120_000);
  expect((await open()).status).toBe(410);
  expect((await bola('GET', '/api/v1/users/me')).body.level).toBe(2);
});
