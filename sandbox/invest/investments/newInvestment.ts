/*
 * Turns a request to invest into a stored investment and starts its course. Coin, leverage and
 * size are checked against the settings for the user's country. Then the coins are priced at the
 * market and compared with the amount in the request. Only after that is a record added and handed
 * to the course.
 */
import type { PendingInvestment } from '@/features/invest/investments/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { amountOf } from '../../swap/coins';
import { leastOf, priceHasChanged } from '../../swap/orders/keepsPromise';
import { investmentCourse } from './course';
import { investmentList } from './investmentList';
import { pricesNow } from './prices';

/** Opens what somebody asks for, or says why not. */
export function openInvestment(sandbox: Sandbox, user: SandboxUser, wanted: PendingInvestment) {
  const { baseCoin, baseAmount, counterAmount, marginLeverage } = wanted;
  const settings = serverSettings(sandbox).of(user.record.country_code ?? 'vn');
  const { coin_restrictions: restricted, delisted_coins = [] } = settings;
  // Each of these may be absent or no list at all; it then closes no coin.
  const closed = [restricted?.investment, restricted?.start_investment, delisted_coins].flatMap(coins =>
    Array.isArray(coins) ? coins : [],
  );
  if (!settings.altcoin_currencies?.includes(baseCoin) || closed.includes(baseCoin))
    refuse("You can't invest in this coin now.", 'Hiện không thể đầu tư vào coin này.');
  if (marginLeverage !== 1 && marginLeverage !== 2)
    refuse('You can invest with your own money or with 2x.', 'Bạn có thể đầu tư bằng tiền của mình hoặc với 2x.');

  const own = amountOf(counterAmount, 'usdt');
  const { investment_min_usd: least = 0, global_investment_limit_usd: limit = 0 } = settings;
  if (own.lt(least)) refuse(`Invest at least ${least} USDT.`, `Hãy đầu tư ít nhất ${least} USDT.`);
  // One investment may take a tenth of the global limit: with 100,000, an amount of 10,000 passes
  // and 10,001 does not. The user's own money counts here, not the leveraged sum. A missing limit
  // counts as 0 and refuses any amount above 0.
  if (own.times(10).gt(limit))
    refuse('This is more than one investment may be.', 'Số tiền vượt quá mức cho một khoản đầu tư.');

  // At leverage 2, 500 USDT of own money buys coins for 1,000, and the other 500 becomes
  // zorv_close_counter_amount. At leverage 1 that is 0.
  const whole = own.times(marginLeverage);
  const coins = pricesNow(sandbox).buys(baseCoin, whole);
  if (coins.lt(leastOf(amountOf(baseAmount)))) refuse(priceHasChanged, undefined, 'price_changed');
  const investment = investmentList(sandbox).add(user, {
    base_coin: baseCoin,
    base_amount: coins.toFixed(),
    margin_leverage: marginLeverage,
    open_counter_amount: whole.toFixed(),
    zorv_close_counter_amount: whole.minus(own).toFixed(),
  });
  investmentCourse(sandbox).open(investment);
  return investment;
}
