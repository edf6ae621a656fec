import Big from 'big.js';
import { makeRandom } from '../core/random';
import type { Sandbox } from '../core/sandbox';
import { countries } from '../environment/countries';
import { offerBook, type PublishedOffer } from '../p2p/offers/offerBook';
import { knownTraders } from '../p2p/offers/traders';
import { tradeBook } from '../p2p/trades/tradeBook';
import { DAY, periodOf } from './periods';
import { agencyTrades, ofAgent, released } from './work';

/** Where somebody can look at an agent's income, and for how many days there is some. */
const COUNTRY = 'ng';
const DAYS = 23;

/** Lets the agents of the country have worked for some time when the exchange opens. */
export function recallTrades(sandbox: Sandbox) {
  const { clock, users, options } = sandbox;
  const random = makeRandom(options.seed + 1217); // its own chance: what was changes nothing in what comes
  const trades = tradeBook(sandbox);
  const { fiatToken, timeZone } = countries[COUNTRY] ?? {};
  const offers = offerBook(sandbox)
    .all()
    .filter(({ record }) => record.coin_currency === fiatToken);
  const people = users.all().filter(({ played, record }) => played && record.country_code === COUNTRY);

  const amountFrom = ({ record: { min_amount, max_amount } }: PublishedOffer) => {
    const wanted = new Big(max_amount).times(random.next()).prec(2, Big.roundDown);
    return wanted.gt(min_amount) ? wanted.toFixed() : min_amount;
  };

  for (let ago = DAYS - 1; ago >= 0; ago--) {
    const { from, to } = periodOf(clock.now() - ago * DAY, 'day', timeZone);
    const end = Math.min(to, clock.now());
    const times = offers.map(() => Math.floor(from + random.next() * (end - from))).sort((a, b) => a - b);
    // Each day one of the sandbox's own agents lets somebody down.
    const broken = random.pick(offers.filter(({ owner }) => owner.played));
    for (const [at, offer] of offers.entries()) {
      const taker = random.pick(people.filter(user => user !== offer.owner));
      const payment_details = {
        bank_name: offer.record.bank_name,
        bank_account_number: String(random.between(1_000_000_000, 9_999_999_999)),
        bank_account_name: taker.record.name?.toUpperCase(),
      };
      const request = { offer_id: offer.record.id, coin_amount: amountFrom(offer), fiat_amount: 0, payment_details };
      trades.recall(taker, request, {
        status: offer === broken ? 'cancelled' : 'released',
        at: times[at] ?? from,
        random,
      });
    }
  }
  rememberCareers(sandbox);
}

/** Others read on an agent's profile what they have done so far. The sandbox's own people have a longer past. */
function rememberCareers(sandbox: Sandbox) {
  const all = released(agencyTrades(sandbox, COUNTRY));
  for (const agent of new Set(all.map(({ offer }) => offer.owner).filter(({ played }) => !played))) {
    const own = ofAgent(all, agent);
    const history = knownTraders(sandbox).historyOf(agent.id);
    history.since = Math.min(history.since, ...own.map(({ created_at }) => created_at - DAY));
    history.releasedTrades += own.length;
    history.partners += new Set(own.map(({ buyer, seller }) => (buyer === agent ? seller : buyer))).size;
    for (const { offer_data, coin_amount } of own)
      history.volume[offer_data.coin_currency] = new Big(history.volume[offer_data.coin_currency] ?? 0)
        .plus(coin_amount)
        .toFixed();
  }
}
