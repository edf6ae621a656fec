/*
 * Lets thandi trade twice in the same way, by a purchase or by swaps, and counts the bonuses in
 * the ledger after each.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

const offersOf = async () =>
  (await exchange.as('thandi')('GET', '/api/v1/offers?scope=public&offer_type=sell&coin_currency=usdt&country_code=za'))
    .body.offers;

async function buy() {
  const [offer] = await offersOf();
  // Buys 20, or more where the offer asks for a higher minimum. The operator then releases the
  // trade, so nobody has to pay or confirm.
  const coin_amount = String(Math.max(20, Number(offer.min_amount)));
  const trade = { offer_id: offer.id, coin_amount, payment_details: {} };
  const { body } = await exchange.as('thandi')('POST', '/api/v1/trades', trade);
  await exchange.operate('release-trade', { ref: body.ref });
}
async function swap() {
  const order = { order_type: 'market', source_coin: 'usdt', destination_coin: 'btc', source_amount: '50' };
  await exchange.as('thandi')('POST', '/api/v1/instant_orders', { ...order, slippage_tolerance: '0.005' });
  // Gives the market order time to fill: the bonus depends on the filled order, not on the
  // request.
  exchange.sandbox.clock.advance(20_000);
}

test.each([
  ['buys from somebody', buy],
  ['swaps', swap],
])('whoever %s for the first time gets the bonus, once', async (_, trade) => {
  const path = '/api/v1/first_trade_bonus_campaigns/active_campaign';
  const { ledger, users } = exchange.sandbox;
  const bonuses = () =>
    ledger.changes(users.named('thandi').id, 'usdt').filter(({ type }) => type === 'first_trade_bonus').length;
  // Reads the raw text, because the answer for somebody without a campaign is the bare word
  // `null`.
  const ask = async (name: string) => (await exchange.as(name)('GET', path)).text;

  expect([await ask('linh'), JSON.parse(await ask('thandi'))]).toMatchObject(['null', { max_bonus_amount: '5' }]);
  await trade();
  expect([bonuses(), await ask('thandi')]).toEqual([1, 'null']);
  // The second trade is of the same size, so only the earlier payment can keep it from earning a
  // bonus.
  await trade();
  expect(bonuses()).toBe(1);
});
