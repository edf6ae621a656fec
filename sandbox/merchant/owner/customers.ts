import { makeRandom } from '../../core/random';
import { service } from '../../core/service';
import { chargeList } from '../charges/chargeList';
import { inhabitants } from '../charges/inhabitants';
import { shopList } from '../shops/shopList';

const MENU = { 'Jasmine tea': 4200, 'Green tea': 3800, 'Ginger tea': 4500, 'Tea and cakes': 9800 };
const DAY = 86_400;
const EVERY = 60_000;

/** People who buy at the tea house: one each minute from now on, and a few each week before. Most of them pay. */
export const customers = service(sandbox => {
  const { clock, options, users } = sandbox;
  const charges = chargeList(sandbox);
  const { owner } = shopList(sandbox).teaHouse;
  // Chance of its own: a cup of tea changes nothing on the market.
  const random = makeRandom(options.seed + 21);

  const order = () => {
    const [tea, price] = random.pick(Object.entries(MENU));
    const cups = random.between(1, 3);
    return { fiat_amount: String(price * cups), fiat_currency: 'ngn', description: `${cups} × ${tea}` };
  };
  const somebody = () => random.pick(users.all().filter(({ played }) => played));
  const ask = (facts = {}) => charges.make({ merchant: owner, payer: somebody(), ...order(), ...facts });
  const isPaid = () => random.next() < 0.8;

  for (let days = 84; days > 0; days -= random.between(2, 5))
    ask({
      status: isPaid() ? 'completed' : 'cancelled',
      payment_method: 'vantorix_coin_wallet',
      created_at_timestamp: clock.seconds() - days * DAY + random.between(0, DAY / 2),
    });

  const come = () =>
    clock.every(EVERY, () => {
      const charge = ask();
      const patience = random.between(4, 15) * 1000;
      if (isPaid()) inhabitants(sandbox).pay(charge, patience);
      else clock.after(patience, () => charges.cancel(charge));
    });
  let leave = come();
  return {
    /** Nobody buys anything, until they come again. */
    stayAway: () => leave(),
    comeAgain() {
      leave = come();
    },
  };
});
