/*
 * Pays cashback for filled swaps of users in one country, and tells what is left to pay. Each such
 * order is held against a pot shared by everybody and, for newcomers, against a small one of their
 * own. A payment goes to the wallet, is noted on the order, and lowers the pot, whose new state is
 * sent to the room of that campaign. A timer lowers the shared pot in between, as if others were
 * swapping.
 */
import Big from 'big.js';
import type { FastifyReply } from 'fastify';
import type { CashbackCampaign } from '@/features/rewards/cashback-campaigns/records';
import { cashbackOf } from '@/features/rewards/vouchers/cashback';
import { said } from '../core/languages';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { marketPrices } from '../market';
import { keptAs } from '../swap/coins';
import { makers } from '../swap/makers';
import { type Order, orderList } from '../swap/orders/orderList';

const COUNTRY = 'vn';
const DAY = 24 * 3600_000;

/** A part of each swap that is large enough comes back: from a pot for everybody, and from one of their own for the new. */
export const cashbackCampaigns: SandboxFeature = sandbox => {
  const { api, clock, rooms, users } = sandbox;
  const market = marketPrices(sandbox);
  serverSettings(sandbox).bring(country => ({
    campaign_cashback_published: country === COUNTRY,
    campaign_cashback_display_on_platforms: { android: true, ios: true, web: true },
  }));

  const lasts = { coin_currency: 'usdt', end_date: new Date(clock.now() + 14 * DAY).toISOString() };
  // Its news go to everybody alike, whatever they read: it has one name.
  const forAll: CashbackCampaign = {
    ...{ id: 11, title: 'Vantorix Cashback', ...lasts },
    ...{ cashback_percentage: '0.5', min_volume_usdt: '2000', remaining_amount: '480' },
  };
  // Changes the campaign in place, so that later requests and payments see the new rest. The timer
  // takes 0.4 percent of it: 480 becomes 478.08. Below 1.25 that part rounds to zero and the pot
  // shrinks no further on its own.
  const take = (campaign: CashbackCampaign, channel: string, amount: number | Big) => {
    campaign.remaining_amount = new Big(campaign.remaining_amount).minus(amount).toFixed(2);
    rooms.send(channel, 'update', campaign);
  };
  const room = `big_trade_cashback_${forAll.id}`;
  // Others swap, too. They leave something for whoever looks at it later.
  clock.every(10_000, () => take(forAll, room, new Big(forAll.remaining_amount).times(0.004).round(2)));

  // Whoever exists when the feature starts is no newcomer; only accounts opened later can get the
  // welcome campaign.
  const veterans = new Set(users.all());
  const own = new Map<number, CashbackCampaign>();
  // The campaign of a newcomer comes into being when it is first asked for, by a request or by a
  // filled swap. It is kept from then on, because a fresh one each time would fill the pot up
  // again.
  function welcomeOf(userId: number) {
    const user = users.byId(userId);
    if (!user || user.played || veterans.has(user) || user.record.country_code !== COUNTRY) return null;
    const campaign = own.get(userId) ?? {
      ...{ id: 12, title: said('Welcome cashback', 'Hoàn tiền chào mừng'), ...lasts },
      ...{ cashback_percentage: '5', min_volume_usdt: '10', remaining_amount: '2' },
    };
    own.set(userId, campaign);
    return campaign;
  }

  orderList(sandbox).onFilled(order => {
    const { id, record } = order.owner;
    // Neither pot pays for swaps of people from elsewhere.
    if (record.country_code !== COUNTRY) return;
    pay(order, forAll, room);
    const welcome = welcomeOf(id);
    if (welcome) pay(order, welcome, `${id}:rovuze_welcome_cashback_${welcome.id}`);
  });
  // May run twice for one order, once for each pot, and each pot has its own minimum and end.
  function pay(order: Order, campaign: CashbackCampaign, channel: string) {
    const { source_coin, source_amount, ref, cashback_amount } = order.record;
    const worth = market.inUsdt(keptAs(source_coin), source_amount);
    // What is left goes in as the maximum, so that a payment doesn't take more than the pot holds.
    const amount = cashbackOf({ ...campaign, max_cashback_usdt: campaign.remaining_amount }, worth.toFixed());
    if (!amount || clock.now() > Date.parse(campaign.end_date)) return;
    makers(sandbox).pay(order.owner.id, campaign.coin_currency, new Big(amount), { type: 'cashback', ref });
    // Adds to what the order already carries: the shared pot pays first, and the welcome cashback
    // must not overwrite it.
    orderList(sandbox).change(order, { cashback_amount: new Big(cashback_amount ?? 0).plus(amount).toFixed() });
    take(campaign, channel, amount);
  }

  // Where there is none, the answer says `null`.
  const answer = (reply: FastifyReply, campaign: CashbackCampaign | null) =>
    reply.type('application/json').send(JSON.stringify(campaign));
  api.get<{ Querystring: { countryCode?: string } }>('/api/v1/cashback_campaigns', async (request, reply) => {
    // It is paid to people of that country alone.
    const own = request.user?.record.country_code ?? COUNTRY;
    // A visitor who isn't signed in counts as being from that country and sees the campaign. A
    // user from another country gets `null`, whichever country they ask about.
    return answer(reply, request.query.countryCode === COUNTRY && own === COUNTRY ? forAll : null);
  });
  api.get('/api/v1/lucky_trade_campaigns/rovuze_welcome_campaign_info', async (request, reply) =>
    answer(reply, welcomeOf(signedIn(request).id)),
  );
};
