/*
 * Plays the distributors' chat through its HTTP endpoints as several users of one exchange. The
 * first test sends, waits, reads and lists again, so each expectation depends on the step before
 * it. The second asks for the chat with the operator as three users and compares what each of them
 * gets.
 */
import type { Conversation } from '@/features/distributors/chat/records';
import { useExchange } from '../../testing';

const exchange = useExchange();
const listOf = async (username: string): Promise<Conversation[]> =>
  (await exchange.as(username)('GET', '/api/v1/mlm/conversations?per_page=20')).body.conversations;

test('who writes is on top and unread until it is read, answers come by themselves, and nobody else sees any of it', async () => {
  const linh = exchange.as('linh');
  const before = await listOf('linh');
  expect(before).toHaveLength(12);
  // A row from below the top, so that finding it at index 0 later shows that sending reorders the
  // list.
  const friend = before[2]?.friend_name;

  await linh('POST', '/api/v1/messages', { receiver_username: friend, content: 'Shall we meet?' });
  expect((await listOf('linh'))[0]).toMatchObject({ friend_name: friend, unread: false });
  // The answer is scheduled 4000 ms after the message; moving the sandbox's clock by that much
  // delivers it without real waiting.
  exchange.sandbox.clock.advance(4000);
  expect((await listOf('linh'))[0]).toMatchObject({ friend_name: friend, unread: true });
  await linh('POST', '/api/v1/messages/mark_as_read', { receiver_username: friend });
  expect((await listOf('linh'))[0]).toMatchObject({ friend_name: friend, unread: false });

  expect(await listOf('minhanh')).toMatchObject([{ friend_name: 'linh' }]);
});

test("what one writes to the operator reaches nobody else who writes there, and strangers can't", async () => {
  const path = '/api/v1/messages?receiver_username=distributor';
  expect((await exchange.as('minhanh')('GET', path)).body.messages).toEqual([]);
  expect((await exchange.as('linh')('GET', path)).body.messages).toHaveLength(1);
  expect((await exchange.as('arjun')('GET', path)).status).toBe(403);
  expect((await exchange.as('arjun')('GET', '/api/v1/mlm/conversations')).status).toBe(403);
});
