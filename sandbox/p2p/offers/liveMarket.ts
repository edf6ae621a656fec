import Big from 'big.js';
import type { OfferType } from '@/p2p/offers/records';
import { makeRandom } from '../../core/random';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { countries } from '../../environment/countries';
import { inventOffer } from './inventOffer';
import type { PublishedOffer } from './offerBook';
import { inviteTraders } from './traders';

/** How many people sell each coin in a country; a few less buy it. "token" is the exchange's own token there. */
const large = { btc: 38, usdt: 44, eth: 18, bnb: 7, xrp: 6, ltc: 5, usdc: 8, doge: 4, trx: 5, token: 4 };
const small = { btc: 4, usdt: 6, eth: 2, bnb: 1 };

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
export function openMarket({ users, traders, offers, market, ledger, clock, options }: Sandbox): Publish {
  const random = makeRandom(options.seed + 11);
  const people = inviteTraders({ users, traders, market, clock }, random);

  const publish: Publish = (owner, country, coin, side, rank) => {
    const published = offers.publish(owner, inventOffer(owner, { country, coin, side, rank }, market, random));
    // Enough for the whole offer with its fee, twice: it may be taken while a trade of it is still under way.
    const money = new Big(published.record.total_amount).times(2.5);
    if (side === 'sell') ledger.deposit(owner.id, coin, money.toFixed(), { type: 'deposit' });
    return published;
  };

  for (const [country, { fiatToken }] of Object.entries(countries)) {
    const local = people.filter(one => one.record.country_code === country);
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

  // Somebody who looks around as Linh finds offers of her own to work on.
  const linh = users.named('linh');
  for (const [side, coin] of [
    ['sell', 'usdt'],
    ['buy', 'btc'],
  ] as const) {
    const { record, ...rest } = inventOffer(linh, { country: 'vn', coin, side, rank: 3 }, market, random);
    const amount = (dollars: number) => new Big(dollars).div(market.usd(coin)).prec(1).toFixed();
    const amounts = { min_amount: amount(10), max_amount: amount(100), total_amount: amount(200) };
    offers.publish(linh, { ...rest, record: { ...record, ...amounts } });
  }

  // Offers that were here from the start stay, so that a link to one keeps leading somewhere; others come and go.
  const visiting: PublishedOffer[] = [];
  clock.every(SOMETHING_HAPPENS_EVERY, () => {
    const somebody = random.pick(people);
    const history = traders.historyOf(somebody.id);
    history.online = !history.online;

    const writer = random.pick(people);
    const coin = random.pick(['btc', 'usdt', 'eth']);
    const side = random.pick(['sell', 'buy'] as const);
    visiting.push(publish(writer, writer.record.country_code ?? 'vn', coin, side, random.between(1, 8)));
    const leaving = visiting.length > VISITING_OFFERS && visiting.shift();
    if (leaving) offers.withdraw(leaving.record.id);
  });

  return publish;
}
