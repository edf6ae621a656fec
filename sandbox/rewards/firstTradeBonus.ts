/*
 * Pays a bonus for the first deal of those who wait for one, tells them so, and answers whether
 * somebody still has it ahead. A set of users is the whole memory: being in it means that the
 * bonus is open, and payment takes the user out.
 */
import Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import type { FirstTradeBonusCampaign } from '@/features/rewards/reward-guides/first-trade-bonus/records';
import { said } from '../core/languages';
import { forPeople } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { makers } from '../swap/makers';
import { onDeal } from './deals';

const bonus = { bonus_percentage: '5', max_bonus_amount: '5', coin_currency: 'usdt' } satisfies FirstTradeBonusCampaign;

/** Whoever has never traded gets something for the first time, once. */
export const firstTradeBonus: SandboxFeature = sandbox => {
  const { api, notices } = sandbox;
  const waiting = new Set<SandboxUser>();
  forPeople(sandbox, { thandi: true }, user => void waiting.add(user));

  onDeal(sandbox, ({ user, worth }) => {
    // Five percent, rounded down to cents and capped at 5: a deal worth 50 gives 2.5, one worth
    // 150 gives 5.
    const part = worth.times(bonus.bonus_percentage).div(100).round(2, Big.roundDown);
    const amount = part.gt(bonus.max_bonus_amount) ? new Big(bonus.max_bonus_amount) : part;
    // The amount is tested first, so that a deal too small to pay a cent doesn't use up the bonus.
    // `delete` is true just once for each user, which keeps a second deal from paying.
    if (amount.eq(0) || !waiting.delete(user)) return;
    makers(sandbox).pay(user.id, bonus.coin_currency, amount, { type: 'first_trade_bonus' });
    const paid = `${amount.toFixed()} ${displayCurrency(bonus.coin_currency)}`;
    notices.notify(user.id, {
      message: said(`Your first trade: ${paid} is in your wallet.`, `Giao dịch đầu tiên: ${paid} đã vào ví của bạn.`),
      path: `/home/${user.record.country_code}/dashboard/wallets`,
    });
  });

  api.get('/api/v1/first_trade_bonus_campaigns/active_campaign', async (request, reply) =>
    reply.type('application/json').send(JSON.stringify(waiting.has(signedIn(request)) ? bonus : null)),
  );
};
