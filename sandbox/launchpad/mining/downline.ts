import Big from 'big.js';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { invitations } from '../../rewards/referral/invitations';
import { makers } from '../../swap/makers';

/** Somebody whom a miner has brought, with what matters to the network: who they have proven to be, and whether they mine. */
interface Friend {
  user: SandboxUser;
  joinedAt: number;
  level: number;
  isMining: boolean;
}

/** Half of those who are asked for something do it, one after the other. */
const ANSWERS_EVERY = 4000;
const MOST_ANSWER_TIME = 30_000;
/** In KOVRA, for each friend. It waits until they have verified who they are. */
const REWARD = new Big(25);

export const downline = service(sandbox => {
  const { clock } = sandbox;
  const friends = new Map<SandboxUser, Friend>();
  /** Whoever is verified once has brought their reward, whatever becomes of their documents. */
  const rewarded = new Set<SandboxUser>();
  const reward = (miner: SandboxUser, friend: SandboxUser) => {
    if (rewarded.has(friend)) return;
    rewarded.add(friend);
    makers(sandbox).pay(miner.id, 'kovra', REWARD, { type: 'referral_reward' });
  };

  const of = (miner: SandboxUser) =>
    invitations(sandbox)
      .of(miner)
      .map(({ friend: user, joinedAt }, at) => {
        const known = friends.get(user) ?? { user, joinedAt, level: at % 3 ? 2 : 1, isMining: at % 5 < 2 };
        // People at a browser prove who they are by themselves.
        if (!user.played) known.level = rewarded.has(user) ? 2 : Math.floor(user.record.level ?? 0);
        friends.set(user, known);
        return known;
      });

  const ask = (asked: Friend[], answer: (friend: Friend) => void) => {
    const willing = asked.filter(({ user }, at) => user.played && at % 2 === 0);
    for (const [at, friend] of willing.entries())
      clock.after(Math.min((at + 1) * ANSWERS_EVERY, MOST_ANSWER_TIME), () => answer(friend));
  };

  const unverified = (miner: SandboxUser) => of(miner).filter(({ level }) => level < 2);

  return {
    of,
    /** What the miner gets once all friends have verified. */
    lockedReward(miner: SandboxUser) {
      const referred_count = unverified(miner).length;
      return { amount: REWARD.times(referred_count).toFixed(), referred_count };
    },
    remindToMine: (miner: SandboxUser) =>
      ask(
        of(miner).filter(({ isMining }) => !isMining),
        friend => {
          friend.isMining = true;
        },
      ),
    remindToVerify: (miner: SandboxUser) =>
      ask(unverified(miner), friend => {
        if (friend.level >= 2) return;
        friend.level = 2;
        reward(miner, friend.user);
      }),
    /** A person at a browser has verified who they are. */
    prove(friend: SandboxUser) {
      const miner = invitations(sandbox).ofFriend(friend)?.referrer;
      if (miner) reward(miner, friend);
    },
  };
});
