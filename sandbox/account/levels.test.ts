/*
 * Follows one newcomer through rising levels and tries to open the same trade at each, to show
 * that it works only at level 2.
 */
import { offerBook } from '../p2p/offers/offerBook';
import { useExchange } from '../testing';

const exchange = useExchange();

test('a newcomer can trade from the moment when the documents are accepted', async () => {
  const hoa = exchange.as('hoa');
  // An enabled sell offer in Vietnam, later asked for its own minimum, so that the amount is not
  // what stops the trade.
  const offer = offerBook(exchange.sandbox)
    .all()
    .find(({ record }) => record.offer_type === 'sell' && record.country_code === 'vn' && !record.disabled);
  const open = () =>
    hoa('POST', '/api/v1/trades', { offer_id: offer?.record.id, coin_amount: offer?.record.min_amount });
  expect((await open()).body.error_code).toBe('verified_documents_required');

  await exchange.operate('user-level', { username: 'hoa', level: '1.5' });
  expect((await hoa('GET', '/api/v1/users/me')).body).toMatchObject({
    phone_number_status: 'verified',
    basic_doc_status: 'verified',
    doc_status: 'empty',
  });
  // At 1.5 the phone and the basic papers are verified but doc_status is still empty, so the trade
  // stays refused.
  expect((await open()).status).toBe(422);

  await exchange.operate('user-level', { username: 'hoa', level: '2' });
  expect((await open()).status).toBe(200);
});
