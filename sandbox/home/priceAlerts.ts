/*
 * Keeps people's price alerts in memory and fires them as the market moves. Requests add, list,
 * switch and delete entries of one shared array, `all`; a move of the market runs `look`, which
 * passes alerts that have reached their price to `fire`. Firing switches the alert off, updates
 * its owner's room, and sends a notice and a push. `isReady` ties the two sides together: requests
 * set it, and `look` reads it so that one crossing gives one message.
 */
import Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import type { AlertCoin, KeptPriceAlert, PriceAlert } from '@/features/home/price-alert/records';
import { said } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { forPeople } from '../core/people';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { coinCurrencyConfig } from '../environment/coins';
import { marketPrices } from '../market';
import { phones } from '../services/devices';
import { inWords } from '../wallet/fiat/money';

const PATH = '/api/v1/price_alerts';
const MOST_ALERTS = 10;

interface Watched {
  owner: SandboxUser;
  /**
   * The same object is changed in place, sent to the room and returned by the requests, so they
   * all show one state.
   */
  record: KeptPriceAlert;
  /** The price was seen on the other side. Switched on again beyond its price, an alert waits until it is crossed anew. */
  isReady: boolean;
}

const coins: AlertCoin[] = (coinCurrencyConfig.coin_currencies ?? []).map(currency => ({
  currency,
  name: coinCurrencyConfig.coin_names[currency] ?? currency.toUpperCase(),
}));

/** People are told when a coin costs what they wait for, wherever they are then. The alert has done its work. */
export const priceAlerts: SandboxFeature = sandbox => {
  const { api, clock, rooms, notices } = sandbox;
  const market = marketPrices(sandbox);
  const all: Watched[] = [];
  // Not lowered when an alert is deleted, so no id is given twice.
  let lastId = 0;

  // Newest first. `filter` makes a new array, so `reverse` leaves the order of `all` alone.
  const of = (user: SandboxUser) => all.filter(({ owner }) => owner === user).reverse();
  // Both are dollar prices, so their quotient is the coin's price in that money: 4,000 dollars, at
  // 25,400 dong to the dollar, are 101,600,000 dong.
  const priceIn = (coin: string, fiat: string) => market.usd(coin).div(market.usd(fiat));
  const isReached = ({ coin_currency, fiat_currency, price_type, fiat_amount }: KeptPriceAlert) => {
    const price = priceIn(coin_currency, fiat_currency);
    // The exact amount counts as reached in both directions.
    return price_type === 'price_rises_above' ? price.gte(fiat_amount) : price.lte(fiat_amount);
  };
  const tell = ({ owner, record }: Watched) =>
    rooms.send(`${owner.id}:price_alerts`, 'updated', { price_alert: record });

  const fire = (alert: Watched) => {
    const { owner, record } = alert;
    // Has to come before `tell`, so that the update already shows the alert as off. It also keeps
    // the next `look` from firing it again.
    Object.assign(record, { active: false, triggered_at: clock.seconds() });
    tell(alert);
    const coin = displayCurrency(record.coin_currency);
    const price = inWords(record.fiat_amount, record.fiat_currency);
    const message =
      record.price_type === 'price_rises_above'
        ? said(`${coin} has risen to ${price}.`, `${coin} đã tăng lên ${price}.`)
        : said(`${coin} has dropped to ${price}.`, `${coin} đã giảm xuống ${price}.`);
    const path = `/home/${owner.record.country_code}/price-alert?coin=${record.coin_currency}`;
    notices.notify(owner.id, { message, path });
    const title = said('Price alert', 'Cảnh báo giá');
    phones(sandbox).push({ username: owner.record.username, title, body: message, path });
  };
  const look = () => {
    for (const alert of all.filter(({ record }) => record.active)) {
      // Take a rise to 100, switched on at 105: a move to 110 does nothing, 95 makes it ready, and
      // 101 fires it.
      if (!isReached(alert.record)) alert.isReady = true;
      else if (alert.isReady) fire(alert);
    }
  };
  market.onMove(look);

  // A new alert is ready at once, so one whose price is already reached fires at the market's next
  // move, and not within this call.
  const add = (owner: SandboxUser, wanted: PriceAlert) => {
    lastId += 1;
    const facts = { id: lastId, active: true, created_at: clock.seconds(), triggered_at: null };
    const record: KeptPriceAlert = { ...wanted, ...facts };
    all.push({ owner, record, isReady: true });
    return record;
  };
  // Looks only among the user's own alerts, so another person's id ends like a deleted one. An id
  // that is no number becomes `NaN` and matches nothing.
  const find = (user: SandboxUser, id: string) => {
    const found = of(user).find(({ record }) => record.id === Number(id));
    if (!found) missing('This alert was deleted before.', 'Cảnh báo này đã bị xóa trước đó.');
    return found;
  };

  api.get(`${PATH}/coins`, async request => {
    signedIn(request);
    return { coins };
  });
  api.get<{ Querystring: PageQuery }>(PATH, async request => {
    const { items, meta } = pageOf(of(signedIn(request)), request.query);
    return { price_alerts: items.map(({ record }) => record), meta };
  });
  api.post<{ Body: Partial<PriceAlert> }>(PATH, async request => {
    const user = signedIn(request);
    // Alerts that have fired or are switched off count too. Nothing is awaited between this count
    // and `add`, so requests sent together cannot slip past the limit.
    if (of(user).length >= MOST_ALERTS)
      refuse(
        `You can have up to ${MOST_ALERTS} price alerts. Delete one to make room.`,
        `Bạn có thể có tối đa ${MOST_ALERTS} cảnh báo giá. Hãy xóa bớt một cảnh báo.`,
      );
    return add(user, wantedBy(request.body, market.has));
  });
  for (const [word, active] of [
    ['enable', true],
    ['disable', false],
  ] as const) {
    api.post<{ Params: { id: string } }>(`${PATH}/:id/${word}`, async request => {
      const alert = find(signedIn(request), request.params.id);
      alert.record.active = active;
      // Worked out afresh at each switch: an alert whose price is reached now has to see the other
      // side first. `triggered_at` keeps the time of the last firing.
      alert.isReady = !isReached(alert.record);
      tell(alert);
      return alert.record;
    });
  }
  api.delete<{ Params: { id: string } }>(`${PATH}/:id`, async request => {
    // `find` ends the request when there is no such alert. Otherwise `indexOf` could give -1, and
    // `splice` would remove the last alert of the array.
    all.splice(all.indexOf(find(signedIn(request), request.params.id)), 1);
    return true;
  });

  /** In millions of dong. */
  forPeople(sandbox, { linh: [2000, 1400] }, (user, [high, low]) => {
    const own = { coin_currency: 'btc', fiat_currency: 'vnd', market_fiat_amount: priceIn('btc', 'vnd').toFixed() };
    // 1400 becomes 1,400,000,000 dong. The rise is added after it, and so stands above it in the
    // list.
    add(user, { ...own, price_type: 'price_drops_to', fiat_amount: (low ?? 0) * 1e6 });
    add(user, { ...own, price_type: 'price_rises_above', fiat_amount: (high ?? 0) * 1e6 });
  });
};

/** Only what an alert can be made of. */
function wantedBy(body: Partial<PriceAlert>, isKnown: (code: string) => boolean): PriceAlert {
  // Absent fields get a default or stay undefined, so that the checks below can refuse them with a
  // message.
  const { coin_currency = '', fiat_currency = '', price_type, fiat_amount, market_fiat_amount = 0 } = body;
  if (!coins.some(({ currency }) => currency === coin_currency) || !isKnown(fiat_currency))
    refuse('There are no alerts for this coin.', 'Không có cảnh báo cho coin này.');
  if (price_type !== 'price_rises_above' && price_type !== 'price_drops_to')
    refuse('Choose when to tell you.', 'Hãy chọn khi nào cần báo.');
  // Written as `!(… > 0)` because this also turns away `NaN`, which `<= 0` would let through. A
  // number sent as text is refused as well.
  if (typeof fiat_amount !== 'number' || !(fiat_amount > 0)) refuse('Enter a price.', 'Hãy nhập giá.');
  // Built field by field, so that an `id` or `active` in the body does not reach the record.
  // `toFixed` writes plain digits without an exponent.
  return {
    coin_currency,
    fiat_currency,
    price_type,
    fiat_amount,
    market_fiat_amount: new Big(market_fiat_amount).toFixed(),
  };
}
