/*
 * Activates the partner program and checks that it needs a signed-in user, shows in the user's own
 * record, and is refused the second time.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('somebody becomes a partner once', async () => {
  const activate = (username?: string) => exchange.as(username)('POST', '/api/v1/partner_program/activate');
  expect((await activate()).status).toBe(401);
  expect((await activate('linh')).status).toBe(200);
  expect((await exchange.as('linh')('GET', '/api/v1/users/me')).body.partner_program_activated).toBe(true);
  expect((await activate('linh')).status).toBe(422);
});
