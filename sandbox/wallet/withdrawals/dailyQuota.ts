/*
 * Limits what a user can send out in 24 hours, measured in dollars. It keeps no counter: each call
 * adds up the user's outgoing coins again, so the quota recovers as they grow older or come back.
 */
import Big from 'big.js';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { outgoingCoins } from './outgoingCoins';

const DAY = 24 * 3600;
/** How much may leave a wallet within a day, in dollars. */
const LIMIT = 20_000;
const BACK = ['cancelled', 'error', 'expired'];

export const dailyQuota = service(sandbox => {
  const { clock } = sandbox;
  const market = marketPrices(sandbox);
  // Uses the price of this moment, also for coins sent hours ago, so what is left moves with the
  // market.
  const worth = (coin: string, amount: Big.BigSource) => market.usd(coin).times(amount);

  /** What came back does not count. */
  const left = (user: SandboxUser) => {
    const sent = outgoingCoins(sandbox)
      .of(user)
      .filter(({ created_at_timestamp: at, status }) => at > clock.seconds() - DAY && !BACK.includes(status));
    // After sending coins worth 5,000 and 3,000, 12,000 is left.
    const rest = sent.reduce((sum, one) => sum.minus(worth(one.coin_currency, one.coin_amount)), new Big(LIMIT));
    // Rising prices can push the sum over the limit, hence the floor at zero.
    return rest.gt(0) ? rest : new Big(0);
  };

  return {
    left,
    // Reserves nothing, so it has to run before the new sending is recorded; otherwise that would
    // count twice. Exactly what is left still passes.
    check(user: SandboxUser, coin: string, amount: Big) {
      const rest = left(user);
      if (worth(coin, amount).gt(rest))
        refuse(
          `You can send up to ${LIMIT} USD within 24 hours. Right now you have ${rest.toFixed(0)} USD left.`,
          `Bạn có thể gửi tối đa ${LIMIT} USD trong 24 giờ. Lúc này bạn còn ${rest.toFixed(0)} USD.`,
          'daily_quota_exceeded',
        );
    },
  };
});
