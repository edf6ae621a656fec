/*
 * Opens a trade twice with one key and asks for outcomes, to show that a repeated command gets its
 * first answer and starts nothing new. The order matters: each expectation rests on what the calls
 * before it have left.
 */
import { offerBook } from '../p2p/offers/offerBook';
import { useExchange } from '../testing';

const exchange = useExchange();

test('a command with a key is carried out once, and its answer can be asked for', async () => {
  const linh = exchange.as('linh');
  const offer = offerBook(exchange.sandbox)
    .all()
    .find(
      ({ owner, record }) => owner.played && record.offer_type === 'sell' && record.payment_method === 'local_bank',
    );
  const open = (request_key: string) =>
    linh('POST', '/api/v1/trades', {
      offer_id: offer?.record.id,
      coin_amount: offer?.record.min_amount,
      payment_details: {},
      request_key,
    });
  const outcome = async (key: string, who = linh) => (await who('POST', `/api/v1/requests/${key}/outcome`)).body;

  const { body } = await open('a');
  // Two equal refusals would pass the next comparison too, so this first makes sure that a trade
  // was opened.
  expect(body.ref).toEqual(expect.any(String));
  expect((await open('a')).body).toEqual(body);
  expect(await outcome('a')).toEqual({ answer: body });
  expect(await outcome('a', exchange.as('chidi'))).toEqual({});

  // Whoever was told that nothing came of it may open another one: the first must not follow later.
  expect(await outcome('late')).toEqual({});
  // Asking for `late` has stored an outcome without an answer, so the command stops with 409
  // before it opens a trade.
  expect((await open('late')).status).toBe(409);
  const { trades } = (await linh('GET', '/api/v2/trades')).body;
  expect(trades).toHaveLength(1);
});
