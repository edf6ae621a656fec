import Big from 'big.js';
import type { FeedbackSummary, ProfileFeedback, PublicProfile, TraderFacts } from '@/p2p/offers/records';
import type { Random } from '../core/random';
import type { SandboxUser, Users } from '../core/users';
import type { Market } from '../market/market';
import { comments, people } from './people';

/** What somebody did here so far, as others may know it. */
export interface History {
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

const newcomer = (): History => ({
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

export function makeTraders(): Traders {
  const histories = new Map<number, History>();
  const historyOf = (userId: number) => {
    const known = histories.get(userId) ?? newcomer();
    histories.set(userId, known);
    return known;
  };
  const facts = ({ id, record }: SandboxUser): TraderFacts => ({
    feedback_summary: summary(historyOf(id).judgements),
    phone_number_status: record.phone_number_status,
    doc_status: record.doc_status,
    bank_verification_status: record.level && record.level > 1 ? 'verified' : 'empty',
  });
  return {
    historyOf,
    facts,
    profile(user, reader) {
      const history = historyOf(user.id);
      const { username, country_code = '', basic_doc_status, peer_certify_status } = user.record;
      const readers = reader && historyOf(reader.id);
      return {
        ...facts(user),
        username,
        country_code,
        basic_doc_status,
        peer_certify_status,
        trading_volume: history.volume,
        released_trades_count: history.releasedTrades,
        trade_partners_count: history.partners,
        blocked_by_current_user: readers?.blocked.has(username) ?? false,
        certified_by_current_user: readers?.certified.has(username) ?? false,
      };
    },
  };
}

/** The first trader of each country, whose offers come first: newcomers find somebody to trust at once. */
const wellKnown: Partial<History> = {
  online: true,
  judgements: { positive: 1124, neutral: 9, negative: 4 },
  releasedTrades: 1893,
  partners: 1046,
  volume: { btc: '2.418', usdt: '98400', eth: '9.07' },
  completionTime: 214,
};

/** Opens the accounts of those whom the sandbox plays, each with a past. */
export function inviteTraders(users: Users, traders: Traders, market: Market, random: Random) {
  const names = Object.values(people).flatMap(({ usernames }) => usernames.split(' '));
  return Object.entries(people).flatMap(([country_code, { usernames, given, family }]) =>
    usernames.split(' ').map((username, at) => {
      const isNew = random.next() < 0.08;
      const drawn = isNew ? 1 : random.pick([1, 2, 2, 2, 3, 3]);
      const level = at === 0 ? 3 : drawn;
      const user = users.add(
        {
          username,
          email: `${username}@traders.example`,
          name: `${random.pick(given.split(','))} ${random.pick(family.split(','))}`,
          country_code,
          level,
          level_name: `level_${level}`,
          kyc_level: level,
          doc_status: level > 1 ? 'verified' : 'unverified',
          peer_certify_status: level > 2 ? 'peer_certified' : 'peer_uncertified',
        },
        true,
      );
      if (!isNew) Object.assign(traders.historyOf(user.id), past(user, names, market, random));
      if (at === 0) Object.assign(traders.historyOf(user.id), wellKnown);
      return user;
    }),
  );
}

function past(user: SandboxUser, names: string[], market: Market, random: Random): Partial<History> {
  const releasedTrades = Math.round(10 ** (1 + random.next() * 2.6));
  const judged = Math.ceil(releasedTrades * 0.6);
  const negative = Math.floor(judged * random.next() * 0.03);
  const neutral = Math.floor(judged * random.next() * 0.04);
  const dollars = releasedTrades * random.between(40, 400);
  const worth = (coin: string, part: number) => new Big(dollars * part).div(market.usd(coin)).prec(4).toFixed();
  return {
    online: random.next() < 0.75,
    auto: random.next() < 0.15,
    judgements: { positive: judged - neutral - negative, neutral, negative },
    feedbacks: Array.from({ length: Math.min(judged, 48) }, (_, at) => ({
      id: user.id * 1000 + at,
      feedback_content: random.pick(comments),
      author: random.pick(names.filter(name => name !== user.record.username)),
    })),
    releasedTrades,
    partners: Math.ceil(releasedTrades * (0.4 + random.next() * 0.4)),
    volume: { btc: worth('btc', 0.5), usdt: worth('usdt', 0.4), eth: worth('eth', 0.1) },
    completionTime: random.between(3, 24) * 60 + random.between(0, 59),
  };
}
