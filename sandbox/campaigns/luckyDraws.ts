/*
 * Brings the outcome of a draw to one person: builds the record of the gift, pays it if there is
 * one, and sends the record to a room of theirs.
 */
import Big from 'big.js';
import type { LuckyTradeInfo } from '@/features/campaigns/lucky-trade/records';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { makers } from '../swap/makers';

const DAY = 24 * 3600_000;

/** Tells people what came of their draw. What they won is in the wallet by then. */
export const luckyDraws = service(sandbox => {
  const { clock, rooms } = sandbox;
  const { pay } = makers(sandbox);
  return {
    tell(user: SandboxUser, of: 'trade' | 'merchant_charge', gift_type: LuckyTradeInfo['gift_type']) {
      const isPayment = of === 'merchant_charge';
      const gift: LuckyTradeInfo = {
        gift_type,
        amount: gift_type === 'coin_gift' ? '1' : '0',
        currency: 'usdt',
        campaign_name: isPayment ? 'Pay and win' : 'Trade and win',
        campaign_end_date: new Date(clock.now() + 30 * DAY).toISOString(),
        campaign_min_volume_usdt: isPayment ? '1' : '20',
      };
      // Paid before the message goes out, so that a page which reads the balance on hearing of the
      // gift finds it there.
      if (gift_type === 'coin_gift') pay(user.id, gift.currency, new Big(gift.amount), { type: gift_type });
      // The room is made of the person and the kind of draw: for user 7 and a trade it is
      // 7:lucky_trade.
      rooms.send(`${user.id}:lucky_${of}`, 'push', gift);
    },
  };
});
