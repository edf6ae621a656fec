import Big from 'big.js';
import type { FeedbackSummary, ProfileFeedback, PublicProfile, TraderFacts } from '@/features/p2p/offers/records';
import type { Random } from '../../core/random';
import type { Sandbox } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { type Market, marketPrices } from '../../market';
import { mayBePaidOut } from '../whoTrades';
import { comments, people } from './people';

/** What somebody did here so far, as others may know it. */
export interface History {
  /** When they opened their account, in ms since the epoch. */
  since: number;
  online: boolean;
  /** Trades also when nobody is there. */
  auto: boolean;
  judgements: Omit<FeedbackSummary, 'avg'>;
  /** Newest first. */
  feedbacks: ProfileFeedback[];
  releasedTrades: number;
  partners: number;
  /** Coin → amount. */
  volume: Record<string, string>;
  /** From opening a trade to the release, in seconds; absent before the first trade. */
  completionTime?: number;
  /** Names of those whom this user does not want to trade with … */
  blocked: Set<string>;
  /** … and of those whom they vouch for. */
  certified: Set<string>;
}

/** Everybody as a trader: what they did, what others think of them, and whom they keep away. */
export interface Traders {
  historyOf(userId: number): History;
  /** What stands beside each of their offers. */
  facts(user: SandboxUser): TraderFacts;
  profile(user: SandboxUser, reader?: SandboxUser): PublicProfile;
}

const newcomer = (since: number): History => ({
  since,
  online: true,
  auto: false,
  judgements: { positive: 0, neutral: 0, negative: 0 },
  feedbacks: [],
  releasedTrades: 0,
  partners: 0,
  volume: {},
  blocked: new Set(),
  certified: new Set(),
});

function summary({ positive, neutral, negative }: History['judgements']): FeedbackSummary {
  const all = positive + neutral + negative;
  return { positive, neutral, negative, avg: all ? Math.round((positive / all) * 1000) / 10 : 0 };
}

/** From 0 to 1; nothing is known of somebody without reviews. */
function trustIn({ judgements }: History) {
  const { positive, neutral, negative, avg } = summary(judgements);
  return positive + neutral + negative > 0 ? avg / 100 : undefined;
}

/** From 1 for who is done within minutes down to 0 for who takes an hour. */
const speedOf = ({ completionTime }: History) =>
  completionTime === undefined ? undefined : Math.max(0, 1 - completionTime / 3600);

export const knownTraders = service(({ clock }): Traders => {
  const histories = new Map<number, History>();
  const historyOf = (userId: number) => {
    const known = histories.get(userId) ?? newcomer(clock.now());
    histories.set(userId, known);
    return known;
  };
  const facts = ({ id, record }: SandboxUser): TraderFacts => ({
    feedback_summary: summary(historyOf(id).judgements),
    phone_number_status: record.phone_number_status,
    doc_status: record.doc_status,
    bank_verification_status: (record.level ?? 0) >= 3 ? 'verified' : 'empty',
  });
  return {
    historyOf,
    facts,
    profile(user, reader) {
      const history = historyOf(user.id);
      const { username, country_code = '', basic_doc_status, peer_certify_status } = user.record;
      const readers = reader && historyOf(reader.id);
      const known = facts(user);
      return {
        ...known,
        username,
        name: user.showsName ? user.record.name : undefined,
        country_code,
        user_level: user.record.level,
        created_at: new Date(history.since).toISOString(),
        online_or_auto: mayBePaidOut(user) && (history.online || history.auto),
        trade_completion_time: history.completionTime ?? null,
        trust_score: trustIn(history),
        speed_score: speedOf(history),
        basic_doc_status,
        peer_certify_status,
        trading_volume: user.record.trading_volume_display_mode === 'hidden' ? undefined : history.volume,
        released_trades_count: history.releasedTrades,
        trade_partners_count: history.partners,
        blocked_by_current_user: readers?.blocked.has(username) ?? false,
        certified_by_current_user: readers?.certified.has(username) ?? false,
      };
    },
  };
});

/** Who is called "thuytrang" here is no Anh Khoa at the bank: buyers compare the two before they pay. */
function ownName(username: string, names: string, random: Random) {
  const all = names.split(',');
  const drawn = random.pick(all);
  const isIn = (name: string) => username.replaceAll('_', '').includes(name.toLowerCase().replaceAll(' ', ''));
  const [own = drawn] = all.filter(isIn).sort((one, other) => other.length - one.length);
  return own;
}

/** Opens the accounts of those whom the sandbox plays in a country, each with a past of their own. */
export function inviteTraders(sandbox: Sandbox, country_code: string, random: Random) {
  const { users, clock } = sandbox;
  const traders = knownTraders(sandbox);
  const market = marketPrices(sandbox);
  const everybody = Object.values(people).flatMap(({ usernames }) => usernames.split(' '));
  const { usernames = '', given = '', family = '' } = people[country_code] ?? {};
  return usernames.split(' ').map((username, at) => {
    // The first offers of each country are theirs: newcomers find somebody to trust at once.
    const isWellKnown = at === 0;
    const isNew = !isWellKnown && random.next() < 0.08;
    const drawn = isNew ? 2 : random.pick([2, 2, 2, 2, 3, 3]);
    const level = isWellKnown ? 3 : drawn;
    const user = users.add(
      {
        username,
        email: `${username}@traders.example`,
        name: `${ownName(username, given, random)} ${ownName(username, family, random)}`,
        country_code,
        level,
        peer_certify_status: level > 2 ? 'peer_certified' : 'peer_uncertified',
      },
      true,
    );
    if (isNew) return user;
    const releasedTrades = isWellKnown ? random.between(900, 2900) : Math.round(10 ** (1 + random.next() * 2.6));
    const others = everybody.filter(name => name !== username);
    Object.assign(
      traders.historyOf(user.id),
      past(user, { releasedTrades, others, market, now: clock.now() }, random),
      isWellKnown && { online: true, completionTime: random.between(140, 290) },
    );
    return user;
  });
}

const DAY = 24 * 3600_000;

interface Career {
  releasedTrades: number;
  /** Everybody who could have written about them. */
  others: string[];
  market: Market;
  now: number;
}

function past(user: SandboxUser, { releasedTrades, others, market, now }: Career, random: Random): Partial<History> {
  const judged = Math.ceil(releasedTrades * (0.5 + random.next() * 0.2));
  const negative = Math.floor(judged * random.next() * 0.015);
  const neutral = Math.floor(judged * random.next() * 0.02);
  const dollars = releasedTrades * random.between(40, 400);
  const worth = (coin: string, part: number) => new Big(dollars * part).div(market.usd(coin)).prec(4).toFixed();
  return {
    since: now - (random.between(40, 300) + releasedTrades / 2) * DAY,
    online: random.next() < 0.75,
    auto: random.next() < 0.15,
    judgements: { positive: judged - neutral - negative, neutral, negative },
    feedbacks: Array.from({ length: Math.min(judged, 48) }, (_, at) => ({
      id: user.id * 1000 + at,
      feedback_content: random.pick(comments),
      author: random.pick(others),
    })),
    releasedTrades,
    partners: Math.ceil(releasedTrades * (0.4 + random.next() * 0.4)),
    volume: { btc: worth('btc', 0.5), usdt: worth('usdt', 0.4), eth: worth('eth', 0.1) },
    completionTime: random.between(3, 24) * 60 + random.between(0, 59),
  };
}
