import type { BonusReason, MonthRecord } from '@/wallet/fiat/agency/records';
import type { People } from '../../core/people';
import type { SandboxUser } from '../../core/users';
import { countries } from '../../environment/countries';
import { tabOf } from '../../p2p/trades/rules';
import type { Trade } from '../../p2p/trades/tradeBook';
import { earnedWith, ofAgent, released } from './work';

/** What our team has given to somebody this month. */
const gifts: People<number> = { chidi: 5000 };
/** Whoever cancels less than others gets so much of what they have earned on top. */
const FOR_RELIABLE_AGENTS = 0.05;

/** How many of the trades that are over came to nothing, in per cent. */
function cancelRate(trades: Trade[]) {
  const cancelled = trades.filter(({ status }) => tabOf(status) === 'closed').length;
  const over = cancelled + released(trades).length;
  return over ? Math.round((cancelled / over) * 1000) / 10 : 0;
}

/** What an agent gets on top of their income, from all trades of the country's agents in that month. */
export function bonusOf(agent: SandboxUser, trades: Trade[], isThisMonth: boolean): MonthRecord {
  const own = ofAgent(trades, agent);
  const [rate, avg_rate] = [cancelRate(own), cancelRate(trades)];
  const reliable = earnedWith(released(own)).times(FOR_RELIABLE_AGENTS).round(2).toNumber();
  const gift = (isThisMonth && gifts[agent.record.username as keyof typeof gifts]) || 0;
  const reasons: BonusReason[] = [
    { key: 'manual_add', bonus: gift },
    { key: 'cancel_rate', bonus: rate < avg_rate ? reliable : 0, rate, avg_rate },
  ];
  const reasons_for_extra_bonus = reasons.filter(({ bonus }) => bonus > 0);
  return {
    total_extra_bonus: reasons_for_extra_bonus.reduce((sum, { bonus }) => sum + bonus, 0),
    fiat_currency: countries[agent.record.country_code ?? '']?.currency,
    reasons_for_extra_bonus,
  };
}
