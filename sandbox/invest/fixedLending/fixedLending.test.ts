/*
 * Takes loans as one user and follows them to each of their ends: sold at the announced price,
 * repaid, or sold after the last day. Prices are set through the operator and time through the
 * sandbox clock. Balances are compared before and after, since a loan touches frozen collateral
 * and borrowed coins at once.
 */
import { makers } from '../../swap/makers';
import { useExchange } from '../../testing';

const now = useExchange();
const loans = '/api/v1/fixed_lending_loans';
const request = {
  borrow_currency: 'usdt',
  borrow_amount: '100',
  collateral_currency: 'btc',
  collateral_amount: '0.01',
  term: 30,
};

/**
 * For btc the whole account is returned, because collateral shows up in its frozen part; for usdt
 * the balance is enough.
 */
const balancesOf = (username: string) => {
  const { ledger, users } = now.sandbox;
  const { id } = users.named(username);
  return { btc: ledger.account(id, 'btc'), usdt: ledger.account(id, 'usdt').balance };
};

/** Newest first. */
const told = () => now.sandbox.notices.of(now.sandbox.users.named('chidi').id).map(({ message }) => message);

/**
 * The given facts replace single fields of the usual request. After a refusal the body is no loan,
 * so those tests look at the status alone.
 */
async function borrow(facts = {}) {
  const chidi = now.as('chidi');
  const { status, body } = await chidi('POST', loans, { ...request, ...facts });
  return { chidi, status, loan: body };
}

test('a loan is closed at exactly the price that was announced, and its owner keeps the rest of the collateral', async () => {
  const { chidi, loan } = await borrow();
  // 100.58 ÷ 0.85 ÷ 0.01
  expect(loan).toMatchObject({ interest_amount: '0.58', total_debt: '100.58', liquidation_price: '11832.94' });
  const price = (usd: string) => now.operate('set-price', { coin: 'btc', usd });
  // With usdt at exactly one dollar, the dollar price of btc can be compared directly with the
  // liquidation price.
  await now.operate('set-price', { coin: 'usdt', usd: '1' });
  const state = async () => (await chidi('GET', `${loans}/${loan.ref}`)).body;

  await price('12000');
  // One cent above the end the loan is still active. Both this price and 12000 lie within the
  // warning range, yet the owner is warned once.
  await price('11832.95');
  expect(await state()).toMatchObject({ status: 'active' });
  expect(told().filter(message => message.includes('close to being sold'))).toHaveLength(1);
  const owned = makers(now.sandbox).everything();
  // The market is now four cents below the announced price, which shows that the sale does not
  // follow it down. The borrowed 100 usdt stay with the owner.
  await price('11832.90');
  expect(await state()).toMatchObject({ status: 'liquidated', sold_at_price: '11832.94' });
  expect(told()[0]).toContain('was closed');
  // 100.58 ÷ 11832.94 were sold, a part of the last digit counts as one.
  expect(balancesOf('chidi')).toEqual({ btc: { balance: '0.24149999', frozen: '0' }, usdt: '1600' });
  expect(makers(now.sandbox).everything()).toEqual(owned);
});

test('more collateral moves the end away; who has paid back everything has their coins again', async () => {
  const before = balancesOf('chidi');
  const owned = makers(now.sandbox).everything();
  const { chidi, loan } = await borrow();
  // Twice the collateral halves the price: 100.58 ÷ 0.85 ÷ 0.02 is 5916.47.
  const more = await chidi('POST', `${loans}/${loan.ref}/add_collateral`, { amount: '0.01' });
  expect(more.body).toMatchObject({ current_collateral_amount: '0.02', liquidation_price: '5916.47' });
  // Frozen coins still count in the balance, so the balance is the same as before and only the
  // frozen part has grown.
  expect(balancesOf('chidi').btc).toEqual({ balance: before.btc.balance, frozen: '0.02' });

  const repay = (amount: string) => chidi('POST', `${loans}/${loan.ref}/repay`, { amount });
  // One cent more than the debt is refused whole, so the next payment still starts from 100.58.
  expect((await repay('100.59')).status).toBe(422);
  expect((await repay('50')).body).toMatchObject({ status: 'active', total_debt: '50.58' });
  expect((await repay('50.58')).body).toMatchObject({ status: 'repaid', total_debt: '0' });
  // The loan brought 100 usdt and cost 100.58, so the interest of 0.58 is what is gone from 1500.
  expect(balancesOf('chidi')).toEqual({ btc: before.btc, usdt: '1499.42' });
  expect((await repay('1')).status).toBe(422);
  expect(makers(now.sandbox).everything()).toEqual(owned);
});

test('after its last day a loan is paid from the collateral, at the price of that day', async () => {
  const { chidi, loan } = await borrow({ term: 7 });
  // Six of the seven days leave one, which is when the reminder is due.
  now.sandbox.clock.advance(6 * 24 * 3600_000);
  expect(told()[0]).toContain('by tomorrow');
  now.sandbox.clock.advance(24 * 3600_000);
  const { status, sold_at_price } = (await chidi('GET', `${loans}/${loan.ref}`)).body;
  expect(status).toBe('liquidated');
  // This tells the two kinds of sale apart: the last day takes the current price, which here is
  // above the announced one.
  expect(Number(sold_at_price)).toBeGreaterThan(Number(loan.liquidation_price));
});

// Each case changes one field of a request that is otherwise accepted, so the refusal can only
// come from that field.
test.each([
  ['too little collateral', { collateral_amount: '0.0001' }],
  ['more than there is', { collateral_amount: '9' }],
  ['less than is lent', { borrow_amount: '1' }],
  ['a time that is not offered', { term: 8 }],
])('nothing is lent for %s', async (_, facts) => {
  const before = balancesOf('chidi');
  expect((await borrow(facts)).status).toBe(422);
  // Frozen btc is part of the comparison, so a refused loan must not leave collateral locked.
  expect(balancesOf('chidi')).toEqual(before);
});
