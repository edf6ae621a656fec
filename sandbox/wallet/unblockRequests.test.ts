/*
 * Sends an unblock request first with an image from elsewhere and then with an uploaded one, and
 * counts the mails after each.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a blocked balance is asked for with a selfie that has arrived, and a mail says that somebody looks at it', async () => {
  const { as, upload, sandbox } = exchange;
  const ask = (image_url: string) =>
    as('linh')('POST', '/api/v1/unblock_balance_requests', { image_url, user_note: '' });
  // Letters about new logins are left out, so only what the request causes is counted.
  const mails = () =>
    sandbox.operator.letters().filter(({ to, subject }) => to === 'linh@example.com' && !subject.includes('New login'));
  expect((await ask('https://elsewhere.test/me.png')).status).toBe(422);
  expect(mails()).toEqual([]);
  expect((await ask(await upload('linh', 'me.png'))).status).toBe(200);
  expect(mails()).toHaveLength(1);
});
