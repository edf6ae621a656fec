import type { BonusReason, MonthRecord } from '@/features/agency/page/records';
import type { People } from '../core/people';
import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { countries } from '../environment/countries';
import { tabOf } from '../p2p/trades/rules';
import type { Trade } from '../p2p/trades/tradeBook';
import { periodOf } from './periods';
import { agencyTrades, agentOf, earnedWith, ofAgent, released, within } from './work';

type Month = ReturnType<typeof periodOf>;

/** What our team gave to somebody in the month in which the exchange opens. */
const gifts: People<number> = { chidi: 5000 };
/** Whoever cancels less than others gets so much of what they have earned on top. */
const FOR_RELIABLE_AGENTS = 0.05;

/** How many of the trades that are over came to nothing, in per cent. */
function cancelRate(trades: Trade[]) {
  const cancelled = trades.filter(({ status }) => tabOf(status) === 'closed').length;
  const over = cancelled + released(trades).length;
  return over ? Math.round((cancelled / over) * 1000) / 10 : 0;
}

/** What an agent gets in a month beside what their offers bring. */
export function bonusOf(sandbox: Sandbox, agent: SandboxUser, month: Month): MonthRecord {
  const { country_code = '', username } = agent.record;
  const trades = within(agencyTrades(sandbox, country_code), month);
  const own = ofAgent(trades, agent);
  const [rate, avg_rate] = [cancelRate(own), cancelRate(trades)];
  const reliable = earnedWith(released(own)).times(FOR_RELIABLE_AGENTS).round(2).toNumber();
  const isFirst = month.from <= sandbox.options.start && sandbox.options.start < month.to;
  const reasons: BonusReason[] = [
    { key: 'manual_add', bonus: (isFirst && gifts[username as keyof typeof gifts]) || 0 },
    { key: 'cancel_rate', bonus: rate < avg_rate ? reliable : 0, rate, avg_rate },
  ];
  const reasons_for_extra_bonus = reasons.filter(({ bonus }) => bonus > 0);
  return {
    total_extra_bonus: reasons_for_extra_bonus.reduce((sum, { bonus }) => sum + bonus, 0),
    fiat_currency: countries[country_code]?.currency,
    reasons_for_extra_bonus,
  };
}

/** When a month is over, its bonuses go into the agents' wallets. */
export function payBonuses(sandbox: Sandbox) {
  const { clock, ledger } = sandbox;
  for (const [country, { fiatToken, timeZone }] of Object.entries(countries)) {
    if (!fiatToken) continue;
    const payNext = () => {
      const month = periodOf(clock.now(), 'month', timeZone);
      clock.after(month.to - clock.now(), () => {
        const agents = new Set(within(agencyTrades(sandbox, country), month).map(agentOf));
        for (const agent of agents) {
          const { total_extra_bonus = 0 } = bonusOf(sandbox, agent, month);
          if (total_extra_bonus > 0) ledger.deposit(agent.id, fiatToken, total_extra_bonus, { type: 'agency_bonus' });
        }
        payNext();
      });
    };
    payNext();
  }
}
