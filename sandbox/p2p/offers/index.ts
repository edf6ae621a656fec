/*
 * Opens the market between people: it brings in the settings, sets up the offers, and adds the
 * routes that list them, along with own offers and profiles. Lists are chosen by `findOffers` or
 * `findBestOffers`, and each offer then passes through `shownTo`, which gets the reader. The
 * operator's actions work on the same state: one changes which views a user has, the other
 * publishes offers in bulk and raises the page size that the list route uses.
 */
import { said } from '../../core/languages';
import { pageOf } from '../../core/paging';
import { missing, refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { paymentSettings, tradingSettings } from '../settings';
import { findBestOffers, findOffers, type OfferQuery } from './findOffers';
import { openMarket } from './liveMarket';
import { offerBook } from './offerBook';
import { ownOffers } from './ownOffers';
import { profiles } from './profiles';

/** The market between people: what they offer, who they are, and how it looks to each reader. */
export const p2pOffers: SandboxFeature = sandbox => {
  const { api, users, operator } = sandbox;
  const offers = offerBook(sandbox);
  const { bring } = serverSettings(sandbox);
  bring(tradingSettings);
  bring(paymentSettings);
  const publish = openMarket(sandbox);
  let pageSize = '20';

  api.get<{ Querystring: OfferQuery }>('/api/v1/offers', async ({ query, user }) => {
    // Without a user, `findOffers` would compare owners with undefined and return an empty list,
    // which looks like having no offers.
    if (query.scope === 'my' && !user) throw new Refusal(401, said('Log in first.', 'Hãy đăng nhập trước.'));
    // The query is spread last, so a `per_page` in the address wins over `pageSize`.
    const { items, meta } = pageOf(findOffers(sandbox, query, user), { per_page: pageSize, ...query });
    return { offers: items.map(offer => offers.shownTo(offer, user)), meta };
  });
  api.get<{ Querystring: OfferQuery }>('/api/v1/offers/best', async ({ query, user }) => ({
    offers: findBestOffers(sandbox, query, user).map(offer => offers.shownTo(offer, user)),
  }));
  api.get<{ Params: { id: string } }>('/api/v1/offers/:id', async ({ params, user }) =>
    offers.shownTo(offers.byId(params.id), user),
  );
  ownOffers(sandbox);
  profiles(sandbox);

  api.post<{ Body: { state: boolean } }>('/api/v1/users/remember_instant_trade_toggle', async request => {
    const user = signedIn(request);
    user.record.settings = { ...user.record.settings, instant_trade: request.body.state };
    return { success: true, user: user.record };
  });

  operator.add(
    {
      name: 'market-views',
      group: 'Offers',
      label:
        'Show a user the market as it was drawn before: "classic", "v2" or "v2.1". Pages take it over when they load',
      fields: { username: 'linh', views: 'classic' },
      run({ username, views = '' }) {
        // The position tells how much is switched on: `classic` is 0 and turns both flags off,
        // `v2` is 1 and turns on the first, `v2.1` is 2 and turns on both. An unknown name gives
        // -1 and is refused before anything changes.
        const generation = ['classic', 'v2', 'v2.1'].indexOf(views);
        if (generation < 0) refuse(`There are no views "${views}"`);
        Object.assign(users.named(username).record, {
          p2p_v2_enabled: generation > 0,
          p2p_offer_list_v2_1_enabled: generation > 1,
        });
      },
    },
    {
      name: 'many-offers',
      group: 'Offers',
      label: 'Publish many offers at once; from then on lists come in one page',
      fields: { count: '1000', country: 'vn', coin: 'btc', side: 'sell' },
      run({ count, country = '', coin = '', side }) {
        const traders = users.all().filter(({ played, record }) => played && record.country_code === country);
        if (traders.length === 0) missing(`Nobody trades in "${country}"`);
        for (let at = 0; at < Number(count); at++) {
          // Owners take turns: with 14 traders, offer 14 goes to the first again. There is at
          // least one, or the check above would have ended this.
          const owner = traders[at % traders.length] as (typeof traders)[number];
          publish(owner, { country, coin, side: side === 'buy' ? 'buy' : 'sell', rank: at / 40 });
        }
        // The extra 100 leave room for offers that were there before: a count of 1000 makes pages
        // of 1100.
        pageSize = String(Number(count) + 100);
      },
    },
  );
};
