/*
 * Checks against a test exchange that oneOffer leads every name of an offer to one canonical
 * address.
 */
import { useSite } from '../testing';
import { oneOffer } from './oneOffer';

const { exchange, viewOf } = useSite();

test('an offer has one address, that of its coin, and none once it is gone', async () => {
  const view = viewOf(oneOffer);
  const { body } = await exchange.as()('GET', '/api/v1/offers?coin_currency=btc&country_code=za&offer_type=sell');
  const [{ id, canonical_name }] = body.offers;
  // Both the coin and the name are wrong here; only the number finds the offer.
  const head = (await view(`/eth/za/offers/${id}-an-older-name`))?.head;
  expect(head).toContain(`canonical" href="https://localhost/btc/za/offers/${id}-${canonical_name}">`);
  expect((await view('/btc/za/offers/999999-gone'))?.status).toBe(404);
});
