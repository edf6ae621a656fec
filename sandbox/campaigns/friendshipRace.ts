import Big from 'big.js';
import type { RaceAnswer, RaceProgress } from '@/features/campaigns/marketing-game/friendship-race/records';
import { marketOf, said } from '../core/languages';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { countries } from '../environment/countries';
import { makers } from '../swap/makers';
import { orderList } from '../swap/orders/orderList';

/** How many friends have swapped as much as a step asks. */
const friends = [3, 1, 0, 0];
/** For each friend, step by step, in the money that the race counts in there. */
const rewards: Record<string, number[]> = {
  vn: [10_000, 50_000, 100_000, 200_000],
  ng: [500, 2000, 5000, 10_000],
  za: [5, 20, 50, 100],
  elsewhere: [0.5, 2, 5, 10],
};

/** Whoever asks how far they are has in their wallet what they read. */
export const friendshipRace: SandboxFeature = sandbox => {
  const orders = orderList(sandbox);
  /** In which country each person was rewarded: their friends count once. */
  const paid = new Map<number, string>();

  sandbox.api.post('/api/v1/game_friendship_races/progress', async (request): Promise<RaceAnswer> => {
    const user = signedIn(request);
    if (!orders.of(user).some(({ record }) => record.status === 'filled'))
      return {
        message: said('Swap once yourself to join the race.', 'Hãy tự swap một lần để tham gia cuộc đua.'),
        data: [],
      };
    const market = marketOf(request)?.slice(0, 2) ?? '';
    const country = market in rewards ? market : 'elsewhere';
    const isElsewhere = (paid.get(user.id) ?? country) !== country;
    const coin = (country in countries && countries[country]?.fiatToken) || 'usdt';
    const data = friends.map((friends_count, at): RaceProgress => {
      const reward_amount = new Big((!isElsewhere && rewards[country]?.[at]) || 0).times(friends_count).toFixed();
      return { level: (at + 1) as RaceProgress['level'], friends_count, reward_amount };
    });
    if (!paid.has(user.id))
      for (const { reward_amount } of data)
        if (reward_amount !== '0') makers(sandbox).pay(user.id, coin, new Big(reward_amount), { type: 'coin_gift' });
    if (!isElsewhere) paid.set(user.id, country);
    return { message: 'ok', data };
  });
};
