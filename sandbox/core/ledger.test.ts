/*
 * Checks the ledger's promises on two users and the exchange: frozen money can't be spent, a
 * settled trade loses nothing, and a refused step changes no balance. Each test starts from a new
 * ledger in which one user owns 1 btc.
 */
import { EXCHANGE, type Ledger, makeLedger, NotEnoughMoney } from './ledger';

const [linh, chidi] = [1, 2];
const cause = { type: 'trade', ref: 'T1' };
let ledger: Ledger;

beforeEach(() => {
  ledger = makeLedger(() => 0);
  ledger.deposit(linh, 'btc', '1', { type: 'deposit' });
});

const money = (userId: number) => {
  const { balance, frozen } = ledger.account(userId, 'btc');
  return `${balance}, ${frozen} frozen`;
};

test('frozen money stays its owner’s, but cannot be spent a second time', () => {
  ledger.freeze(linh, 'btc', '0.7', cause);
  expect(money(linh)).toBe('1, 0.7 frozen');

  // Of 1 btc only 0.3 is free, so 0.4 is too much for either step.
  expect(() => ledger.withdraw(linh, 'btc', '0.4', cause)).toThrow(NotEnoughMoney);
  expect(() => ledger.freeze(linh, 'btc', '0.4', cause)).toThrow(NotEnoughMoney);
  expect(money(linh)).toBe('1, 0.7 frozen');
});

test('a settled trade moves every digit: what the seller loses, the buyer and the exchange gain', () => {
  ledger.freeze(linh, 'btc', '0.3', cause);
  ledger.settle(linh, chidi, 'btc', '0.3', cause, '0.00000001');

  expect([money(linh), money(chidi), money(EXCHANGE)]).toEqual([
    '0.7, 0 frozen',
    '0.29999999, 0 frozen',
    '0.00000001, 0 frozen',
  ]);
  // The payer still has 0.7 free, but settling draws on frozen money alone, and the first call
  // used all of it.
  expect(() => ledger.settle(linh, chidi, 'btc', '0.3', cause)).toThrow('Only 0 btc is frozen');
});

// The steps are wrapped in functions because the ledger doesn't exist yet when this table is
// built.
test.each([
  ['more than is frozen is given back', () => ledger.unfreeze(linh, 'btc', '0.1', cause)],
  ['a negative deposit', () => ledger.deposit(linh, 'btc', '-1', cause)],
  ['a negative withdrawal', () => ledger.withdraw(linh, 'btc', '-1', cause)],
  ['a fee above the amount', () => ledger.settle(linh, chidi, 'btc', '0', cause, '0.1')],
])('refused without a trace: %s', (_, attempt) => {
  expect(attempt).toThrow();
  expect([money(linh), money(chidi)]).toEqual(['1, 0 frozen', '0, 0 frozen']);
});
