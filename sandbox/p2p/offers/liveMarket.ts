import Big from 'big.js';
import type { OfferType } from '@/p2p/offers/records';
import { forPeople, type People } from '../../core/people';
import { makeRandom } from '../../core/random';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { countries } from '../../environment/countries';
import { marketPrices } from '../../market';
import { inventOffer } from './inventOffer';
import { offerBook, type PublishedOffer } from './offerBook';
import { inviteTraders, knownTraders } from './traders';

/** How many people sell each coin in a country; a few less buy it. "token" is the exchange's own token there. */
const large = { btc: 38, usdt: 44, eth: 18, bnb: 7, xrp: 6, ltc: 5, usdc: 8, doge: 4, trx: 5, token: 4 };
const small = { btc: 4, usdt: 6, eth: 2, bnb: 1 };

/** Who looks around as one of them finds offers to work on. */
const people: People<[OfferType, string][]> = {
  linh: [
    ['sell', 'usdt'],
    ['buy', 'btc'],
  ],
};

/** Often enough that somebody who stays for a few minutes sees it. */
const SOMETHING_HAPPENS_EVERY = 20_000;
const VISITING_OFFERS = 12;

export type Publish = (
  owner: SandboxUser,
  country: string,
  coin: string,
  side: OfferType,
  rank: number,
) => PublishedOffer;

/** Fills the market with traders and their offers, and lets them come and go. */
export function openMarket(sandbox: Sandbox): Publish {
  const { ledger, clock, options } = sandbox;
  const traders = knownTraders(sandbox);
  const offers = offerBook(sandbox);
  const market = marketPrices(sandbox);
  const random = makeRandom(options.seed + 11);
  const invited = inviteTraders(sandbox, random);

  const publish: Publish = (owner, country, coin, side, rank) => {
    const published = offers.publish(owner, inventOffer(owner, { country, coin, side, rank }, market, random));
    // Enough for the whole offer with its fee, twice: it may be taken while a trade of it is still under way.
    const money = new Big(published.record.total_amount).times(2.5);
    if (side === 'sell') ledger.deposit(owner.id, coin, money.toFixed(), { type: 'deposit' });
    return published;
  };

  for (const [country, { fiatToken }] of Object.entries(countries)) {
    const local = invited.filter(one => one.record.country_code === country);
    let turn = 0;
    for (const [coin, sellers] of Object.entries(fiatToken ? large : small)) {
      for (const side of ['sell', 'buy'] as const) {
        const count = side === 'sell' ? sellers : Math.max(1, sellers - 1);
        for (let rank = 0; rank < count; rank++) {
          const owner = local[turn++ % local.length] as SandboxUser;
          publish(owner, country, coin === 'token' ? (fiatToken as string) : coin, side, rank);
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
    visiting.push(publish(writer, writer.record.country_code ?? 'vn', coin, side, random.between(1, 8)));
    const leaving = visiting.length > VISITING_OFFERS && visiting.shift();
    if (leaving) offers.withdraw(leaving.record.id);
  });

  return publish;
}
