/*
 * Sends the support form through the sandbox and moves its clock by hand, so the mail to the team
 * and the later notification can be checked separately.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a message reaches the support team, and whoever is signed in hears of the answer', async () => {
  const linh = exchange.as('linh');
  const ask = (email: string) =>
    linh('POST', '/api/v1/chat_requests', { name: 'Linh', email, content: 'Where is my coin?' });
  const news = async () => (await linh('GET', '/api/v1/notifications/')).body.notifications[0].message;

  expect(await ask('linh')).toMatchObject({ status: 422, body: { message: expect.stringContaining('email') } });
  expect(await ask('linh@example.com')).toMatchObject({ status: 200 });
  exchange.sandbox.clock.advance(1000);
  expect(exchange.sandbox.operator.letters()[0]).toMatchObject({ text: 'Where is my coin?' });
  expect(await news()).not.toContain('answered');
  // Together with the 1000 before, this reaches the 5000 at which the notification is due.
  exchange.sandbox.clock.advance(4000);
  expect(await news()).toContain('answered');
});
