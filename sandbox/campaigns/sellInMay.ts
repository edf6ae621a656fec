/*
 * Counts the boxes that each user may open and pays out what is in them. Released trades add to a
 * player's volume and perhaps a box, and a spin takes a box away and may add a gift. Both paths
 * change the same Player records, kept in memory by user id, and then send the new state to the
 * user's room. Records must be fetched through playerOf, which also starts a new day.
 */
import Big from 'big.js';
import type { LuckyTradeInfo } from '@/features/campaigns/lucky-trade/records';
import type { SellInMayCampaign, SpinType, WonGift } from '@/features/campaigns/sell-in-may/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { marketPrices } from '../market';
import { tradeBook } from '../p2p/trades/tradeBook';
import { makers } from '../swap/makers';
import { isFirstBetween } from './isFirstBetween';

const DAY = 24 * 3600;
const DAILY = 2;
const LEAST = new Big(10);
/** What boxes hold, in turn. */
const RESULTS = ['coin_gift', 'good_luck', 'trade_more'] as const;

interface Player {
  /** How many of today's boxes are open. */
  opened: number;
  /**
   * The day that `opened` belongs to, counted in whole days of the clock's seconds.
   */
  day: number;
  /**
   * Boxes earned by trading and not opened yet. A new day doesn't clear them.
   */
  forTrades: number;
  /**
   * The worth in USDT of all released trades, including those too small or too repeated to bring a
   * box.
   */
  traded: Big;
  /**
   * Boxes of both kinds opened so far. It never goes back, since it decides what the next box
   * holds.
   */
  boxes: number;
  gifts: WonGift[];
}

/** Boxes with gifts: two each day, and one for the first trade with each partner, if it is large enough. */
export const sellInMay: SandboxFeature = sandbox => {
  const { api, clock, rooms } = sandbox;
  const { pay } = makers(sandbox);
  const market = marketPrices(sandbox);
  const campaign = {
    id: 5,
    name: said('Sell in May and win', 'Bán tháng Năm, nhận quà'),
    end_date: new Date(clock.now() + 30 * DAY * 1000).toISOString(),
    min_volume_usdt: LEAST.toFixed(),
  };
  /** The last day has no morrow. */
  const nextDay = () => {
    // Seconds, while the end date is compared in milliseconds. On day 20000 this gives 20001 *
    // 86400 = 1728086400.
    const next = (today() + 1) * DAY;
    return next * 1000 < Date.parse(campaign.end_date) ? next : null;
  };
  const players = new Map<number, Player>();

  const isOver = () => clock.now() >= Date.parse(campaign.end_date);
  const today = () => Math.floor(clock.seconds() / DAY);
  function playerOf(userId: number) {
    const player = players.get(userId) ?? { opened: 0, day: 0, forTrades: 0, traded: new Big(0), boxes: 0, gifts: [] };
    players.set(userId, player);
    // The daily count is reset when somebody looks, not by a timer. A new record has day 0 and so
    // gets today's number here as well.
    if (player.day !== today()) Object.assign(player, { opened: 0, day: today() });
    return player;
  }
  function seenBy(userId: number): SellInMayCampaign {
    const { opened, forTrades, traded, gifts } = playerOf(userId);
    return {
      ...campaign,
      trade_volume_in_usdt: traded.toFixed(2),
      spins: [
        { spin_type: 'daily', left: DAILY - opened, next_at_timestamp: nextDay() },
        { spin_type: 'trade', left: forTrades, next_at_timestamp: null },
      ],
      gifts,
    };
  }
  const tell = (userId: number) => rooms.send(`${userId}:sell_in_may_${campaign.id}`, 'update', seenBy(userId));

  tradeBook(sandbox).onChange((trade, before) => {
    // Only the step into 'released' counts; a later change of a released trade would otherwise add
    // its volume again.
    if (trade.status !== 'released' || before === 'released' || isOver()) return;
    const volume = market.inUsdt(trade.offer.record.coin_currency, trade.coin_amount);
    // Asked once, before the loop, so that buyer and seller get the same answer.
    const isNew = isFirstBetween(sandbox, trade);
    for (const { id, played } of [trade.buyer, trade.seller]) {
      if (played) continue;
      const player = playerOf(id);
      player.traded = player.traded.plus(volume);
      if (volume.gte(LEAST) && isNew) player.forTrades += 1;
      tell(id);
    }
  });

  const path = '/api/v1/lucky_trade_campaigns/sell_in_may';
  api.get(`${path}/info`, async request => seenBy(signedIn(request).id));
  api.post<{ Body: { spin_type?: SpinType } }>(`${path}/spin`, async (request): Promise<LuckyTradeInfo> => {
    const { id } = signedIn(request);
    if (isOver()) refuse('This campaign is over.', 'Chương trình đã kết thúc.');
    const player = playerOf(id);
    // Nothing is awaited between this check and the count, so spins sent together can't use the
    // same box twice.
    if (request.body.spin_type === 'trade' && player.forTrades > 0) player.forTrades -= 1;
    else if (request.body.spin_type === 'daily' && player.opened < DAILY) player.opened += 1;
    else refuse('You have no box of this kind left.', 'Bạn không còn hộp quà loại này.');

    // Boxes 0, 1 and 2 give 'coin_gift', 'good_luck' and 'trade_more', and box 3 begins again with
    // 'coin_gift'. Daily and trade boxes share this one row.
    const gift_type = RESULTS[player.boxes % RESULTS.length] ?? 'good_luck';
    player.boxes += 1;
    const gift = { amount: gift_type === 'coin_gift' ? '2' : '0', currency: 'usdt' };
    if (gift_type === 'coin_gift') {
      pay(id, gift.currency, new Big(gift.amount), { type: gift_type, ref: 'sell_in_may' });
      player.gifts.unshift({ ...gift, won_at_timestamp: clock.seconds() });
    }
    // Comes after the gift is noted, so that the update already contains it.
    tell(id);
    return {
      ...gift,
      gift_type,
      campaign_name: campaign.name,
      campaign_end_date: campaign.end_date,
      campaign_min_volume_usdt: campaign.min_volume_usdt,
    };
  });
};
