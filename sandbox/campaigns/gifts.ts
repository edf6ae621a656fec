/*
 * Follows the trades between people and counts, for each buyer, the sellers from whom they bought
 * for the first time. Each third one leads to a draw, whose outcome goes out through luckyDraws.
 * An operator can bring about any outcome by hand, without a trade.
 */
import type { LuckyTradeInfo } from '@/features/campaigns/lucky-trade/records';
import type { SandboxFeature } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { tradeBook } from '../p2p/trades/tradeBook';
import { isFirstBetween } from './isFirstBetween';
import { luckyDraws } from './luckyDraws';

/** Each third seller from whom somebody buys brings them a place in a draw. */
export const gifts: SandboxFeature = sandbox => {
  const { clock, operator, users } = sandbox;
  const draws = luckyDraws(sandbox);
  const bought = new Map<SandboxUser, number>();

  tradeBook(sandbox).onChange((trade, before) => {
    const { buyer, status } = trade;
    // Only the step into released counts, so a later change to the same trade adds nothing. A
    // second trade with the same seller doesn't count either.
    if (status !== 'released' || before === 'released' || buyer.played || !isFirstBetween(sandbox, trade)) return;
    const count = (bought.get(buyer) ?? 0) + 1;
    bought.set(buyer, count);
    // Outcomes take turns: the third seller brings a coin_gift, the sixth good_luck, the ninth a
    // coin_gift again.
    if (count % 3 === 0) clock.after(3000, () => draws.tell(buyer, 'trade', count % 2 ? 'coin_gift' : 'good_luck'));
  });

  operator.add({
    name: 'send-gift',
    group: 'Campaigns',
    label: 'Tell somebody what came of a draw, on a page that shows gifts: coin_gift, good_luck or trade_more',
    fields: { username: 'linh', gift_type: 'coin_gift', of: 'merchant_charge' },
    // Whatever is entered for of, other than trade, is taken as merchant_charge.
    run: ({ username, gift_type, of }) =>
      draws.tell(
        users.named(username),
        of === 'trade' ? of : 'merchant_charge',
        gift_type as LuckyTradeInfo['gift_type'],
      ),
  });
};
