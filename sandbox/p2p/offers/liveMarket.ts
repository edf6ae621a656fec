import Big from 'big.js';
import type { OfferType } from '@/features/p2p/offers/records';
import { forPeople, type People } from '../../core/people';
import { makeRandom, type Random } from '../../core/random';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { countries } from '../../environment/countries';
import { marketPrices } from '../../market';
import { inventOffer, type Wish } from './inventOffer';
import { offerBook, type PublishedOffer } from './offerBook';
import { inviteTraders, knownTraders } from './traders';

/** How many people sell each coin in a country; a few less buy it. "token" is the exchange's own token there. */
const large = { btc: 38, usdt: 44, eth: 18, bnb: 7, xrp: 6, ltc: 5, usdc: 8, doge: 4, trx: 5, token: 4 };
const small = { btc: 4, usdt: 6, eth: 2, bnb: 1, token: 3 };
/** So many traders fill a large market. */
const MANY = 15;

/** Who looks around as one of them finds offers to work on. */
const people: People<[OfferType, string][]> = {
  linh: [
    ['sell', 'usdt'],
    ['buy', 'btc'],
  ],
  // An agent: who buys the country's token from him deposits money, who sells it withdraws.
  chidi: [
    ['sell', 'ngnk'],
    ['sell', 'ngnk'],
    ['buy', 'ngnk'],
  ],
};

/** Often enough that somebody who stays for a few minutes sees it. */
const SOMETHING_HAPPENS_EVERY = 20_000;
const VISITING_OFFERS = 12;

export type Publish = (owner: SandboxUser, wish: Wish, chance?: Random) => PublishedOffer;

/** Fills the market with traders and their offers, and lets them come and go. */
export function openMarket(sandbox: Sandbox): Publish {
  const { ledger, clock, options } = sandbox;
  const traders = knownTraders(sandbox);
  const offers = offerBook(sandbox);
  const market = marketPrices(sandbox);
  /** Each place has a chance of its own: one more country changes nothing in the others. */
  const chanceIn = (place: string) => makeRandom(options.seed * 1000 + Number.parseInt(place, 36));
  const random = chanceIn('all');

  const publish: Publish = (owner, wish, chance = random) => {
    const published = offers.publish(owner, inventOffer(owner, wish, market, chance));
    // Enough for the whole offer with its fee, twice: it may be taken while a trade of it is still under way.
    const money = new Big(published.record.total_amount).times(2.5);
    if (wish.side === 'sell') ledger.deposit(owner.id, wish.coin, money.toFixed(), { type: 'deposit' });
    return published;
  };

  const invited: SandboxUser[] = [];
  for (const [country, { fiatToken }] of Object.entries(countries)) {
    const chance = chanceIn(country);
    const local = inviteTraders(sandbox, country, chance);
    invited.push(...local);
    let turn = 0;
    for (const [kind, sellers] of Object.entries(local.length < MANY ? small : large)) {
      const coin = kind === 'token' ? fiatToken : kind;
      if (!coin) continue;
      for (const side of ['sell', 'buy'] as const) {
        const count = side === 'sell' ? sellers : Math.max(1, sellers - 1);
        for (let rank = 0; rank < count; rank++) {
          const owner = local[turn++ % local.length] as SandboxUser;
          publish(owner, { country, coin, side, rank }, chance);
        }
      }
    }
  }

  forPeople(sandbox, people, (user, own) => {
    for (const [side, coin] of own) {
      const country = user.record.country_code ?? '';
      const { record, ...rest } = inventOffer(user, { country, coin, side, rank: 3 }, market, random);
      const amount = (dollars: number) => new Big(dollars).div(market.usd(coin)).prec(1).toFixed();
      const amounts = { min_amount: amount(10), max_amount: amount(100), total_amount: amount(200) };
      offers.publish(user, { ...rest, record: { ...record, ...amounts } });
    }
  });

  // Offers that were here from the start stay, so that a link to one keeps leading somewhere; others come and go.
  const visiting: PublishedOffer[] = [];
  clock.every(SOMETHING_HAPPENS_EVERY, () => {
    const somebody = random.pick(invited);
    const history = traders.historyOf(somebody.id);
    history.online = !history.online;

    const writer = random.pick(invited);
    const coin = random.pick(['btc', 'usdt', 'eth']);
    const side = random.pick(['sell', 'buy'] as const);
    const country = writer.record.country_code ?? 'vn';
    visiting.push(publish(writer, { country, coin, side, rank: random.between(1, 8) }));
    const leaving = visiting.length > VISITING_OFFERS && visiting.shift();
    if (leaving) offers.withdraw(leaving.record.id);
  });

  return publish;
}
