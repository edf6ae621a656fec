/*
 * Answers whether a wheel can still be spun today, and spins it. Both routes and the operator's
 * command share one map from user and wheel to the day of the last spin. A spin notes the day
 * first, then picks a gift and either pays it or hands it to the newcomer's gifts.
 */
import Big from 'big.js';
import { giftsOf, type SpinAnswer, type TurnAnswer, type WheelCampaign } from '@/features/campaigns/spin-wheel/records';
import { said } from '../core/languages';
import { missing } from '../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { makers } from '../swap/makers';
import { newcomerGifts } from './newcomerGifts';

interface OfWheel {
  Params: { wheel: WheelCampaign };
}

const DAY = 24 * 3600;
/**
 * Coin names as gift texts write them, with their codes in the wallet. A name that isn't here is
 * used as it stands.
 */
const codes: Record<string, string> = { USDT: 'usdt', ZARK: 'zark', Dogecoin: 'doge' };

/** Each wheel can be spun once a day. What it brings is in the wallet with the answer, or the answer says what is missing. */
export const wheels: SandboxFeature = sandbox => {
  const { api, clock, operator, random, users } = sandbox;
  const { pay } = makers(sandbox);
  // An entry of an earlier day simply no longer equals today, so nothing has to be cleared at
  // midnight.
  const spent = new Map<string, number>();
  const today = () => Math.floor(clock.seconds() / DAY);
  const keyOf = (wheel: WheelCampaign, userId: number) => {
    // Object.hasOwn keeps out names that every object inherits, such as 'constructor'.
    if (!Object.hasOwn(giftsOf, wheel)) missing('There is no such wheel.', 'Không có vòng quay này.');
    return `${userId} ${wheel}`;
  };

  api.get<OfWheel>(
    '/api/v1/lucky_wheels/:wheel',
    async (request): Promise<TurnAnswer> => ({
      has_turn: spent.get(keyOf(request.params.wheel, signedIn(request).id)) !== today(),
    }),
  );
  api.post<OfWheel>('/api/v1/lucky_wheels/:wheel/spin', async (request): Promise<SpinAnswer> => {
    const { wheel } = request.params;
    const user = signedIn(request);
    const key = keyOf(wheel, user.id);
    if (spent.get(key) === today())
      throw new Refusal(403, said('You have no turn left today.', 'Hôm nay bạn đã hết lượt quay.'));
    // Noted before the gift is picked and with no await since the check, so two spins sent
    // together can't both pass.
    spent.set(key, today());
    const gift = random.pick(giftsOf[wheel]);
    // '5 USDT' becomes the amount '5' and the coin 'USDT', which is paid as 'usdt'.
    const [amount = '0', coin = ''] = gift.split(' ');
    if (wheel === 'spin_to_win') return { gift, ...newcomerGifts(sandbox).add(user, new Big(amount)) };
    pay(user.id, codes[coin] ?? coin, new Big(amount), { type: 'coin_gift', ref: wheel });
    return { gift };
  });

  operator.add({
    name: 'give-wheel-turn',
    group: 'Campaigns',
    label: 'Give somebody another turn today, on each wheel',
    fields: { username: 'linh' },
    run({ username }) {
      for (const wheel of Object.keys(giftsOf)) spent.delete(keyOf(wheel as WheelCampaign, users.named(username).id));
    },
  });
};
