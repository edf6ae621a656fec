/*
 * Gives three people the same four investments from earlier days. Each is added to the investment
 * list like a new one, and then its status and times are written straight into its facts. The
 * course is fetched but not asked to open them, since they are already past that point.
 */
import type { InvestmentRecord } from '@/features/invest/investments/records';
import { forPeople, type People } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { Exact } from '../../swap/coins';
import { investmentCourse } from './course';
import { investmentList } from './investmentList';
import { pricesNow } from './prices';

interface Past extends Pick<InvestmentRecord, 'status' | 'margin_leverage'> {
  daysAgo: number;
  coin: string;
  own: number;
  /** What the coins are worth, or were in the end, for each unit paid. */
  worth: number;
}

const four: Past[] = [
  { daysAgo: 61, coin: 'ada', own: 80, margin_leverage: 1, worth: 1, status: 'aborted' },
  { daysAgo: 45, coin: 'link', own: 150, margin_leverage: 1, worth: 1.124, status: 'stopped' },
  { daysAgo: 9, coin: 'avax', own: 120, margin_leverage: 2, worth: 0.93, status: 'started' },
  { daysAgo: 4, coin: 'sol', own: 200, margin_leverage: 1, worth: 1.06, status: 'started' },
];
const people: People<Past[]> = { linh: four, chidi: four, arjun: four };

const DAY = 24 * 3600;
const HELD = 12 * DAY;

/** Investments from before the sandbox opened. Their money left the wallets then. */
export const pastInvestments: SandboxFeature = sandbox => {
  const now = sandbox.clock.seconds();
  const prices = pricesNow(sandbox);
  investmentCourse(sandbox); // it watches their limits

  forPeople(sandbox, people, (owner, past) => {
    for (const { daysAgo, coin, own, margin_leverage, worth, status } of past) {
      // For avax, 120 of own money at leverage 2 makes 240 paid. The coins are what 240 × 0.93 =
      // 223.2 USDT buys at the price of this moment, so the position begins about 7 % down
      // whatever the market says.
      const whole = new Exact(own).times(margin_leverage);
      const investment = investmentList(sandbox).add(owner, {
        base_coin: coin,
        base_amount: prices.buys(coin, whole.times(worth)).toFixed(),
        margin_leverage,
        open_counter_amount: whole.toFixed(),
        zorv_close_counter_amount: whole.minus(own).toFixed(),
      });
      const started = now - daysAgo * DAY;
      // An aborted investment never started, so its start is 0. The stopped one ran for 12 days:
      // it began 45 days ago and ended 33 days ago.
      Object.assign(investment.facts, {
        status,
        started_at_timestamp: status === 'aborted' ? 0 : started,
        stopped_at_timestamp: status === 'stopped' ? started + HELD : 0,
        status_explanation: status === 'aborted' ? 'by_timeout_deposit' : null,
      });
      // Only a finished sale has proceeds, here 150 × 1.124 = 168.6 USDT.
      if (status === 'stopped') investment.proceeds = whole.times(worth);
    }
  });
};
