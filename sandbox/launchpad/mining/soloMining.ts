/*
 * Runs the mine button and the figures around it. A press passes the countdown and then the code
 * check, before it starts a new countdown and pays the reward into the ledger. The analysis adds
 * what was mined here to invented world totals that grow with the clock, and adds personal figures
 * for a signed-in user. Friends and their state come from `downline`.
 */
import Big from 'big.js';
import type { MineButtonPopup, MineResult, MiningAnalysis } from '@/features/launchpad/mining/records';
import { clipOf } from '../../company/clip';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { makers } from '../../swap/makers';
import { downline } from './downline';
import { mineCodes } from './mineCodes';

const REWARD = new Big('0.4');
/** Seconds from one press to the next. */
const WAIT = 120;
/** What the rest of the world does. */
const others = { miners: 284_503, mined: 12_480_113, minedEachSecond: 3 };
/** An ambassador's next level takes so many friends who have proven who they are. */
const NEXT_LEVEL = 20;

/**
 * Each key becomes a path under /videos/. The tutorial settings and the popup below name these
 * paths as plain text, so a renamed key must be changed there too.
 */
const films = {
  'mining-kovra': [
    said('Press "Mine KOVRA"', 'Nhấn "Đào KOVRA"'),
    said('Come back when the countdown ends', 'Quay lại khi hết đếm ngược'),
    said('Fill a room with your friends', 'Cùng bạn bè lấp đầy một phòng'),
    said('Everyone in it shares the reward', 'Mọi người trong phòng cùng chia thưởng'),
  ],
  'mined-kovra': [
    said('Your KOVRA is in your wallet', 'KOVRA đã vào ví của bạn'),
    said('You get more in a room with friends', 'Đào cùng bạn bè trong phòng để nhận nhiều hơn'),
  ],
};

/** The mine button: once every two minutes it puts something into the wallet. */
export const soloMining: SandboxFeature = sandbox => {
  const { api, clock, ledger, options } = sandbox;
  const codes = mineCodes(sandbox);
  // Counts only what is paid through this button since the start; the world's share is added when
  // the analysis is read.
  let minedHere = new Big(0);

  serverSettings(sandbox).bring({
    kovra_series_slugs: ['fendara-zorv-feature', 'fendara-basic'],
    popup_extension_kovra_enabled: true,
    kovra_ambassador_launch_date: '01/01/2026',
    kovra_tutorial_urls: { en: '/videos/mining-kovra', vi: '/videos/mining-kovra' },
  });
  for (const [name, steps] of Object.entries(films))
    api.get(`/videos/${name}`, async (_, reply) => reply.type('text/html; charset=utf-8').send(clipOf(steps)));

  const ownFigures = (user: SandboxUser) => {
    const friends = downline(sandbox).of(user);
    const active = friends.filter(({ isMining }) => isMining).length;
    const verified = friends.filter(({ level }) => level >= 2).length;
    // The hourly power assumes that no press is missed: 0.4 × 3600 / 120 = 12. With 14 verified
    // friends 6 are still needed, and from 20 on it stays at 0 instead of going negative.
    return {
      next_mine_at: user.record.next_mine_at ?? null,
      kovra_user_balance: ledger.account(user.id, 'kovra').balance,
      solo_mining_power_hourly: REWARD.times(3600).div(WAIT).toNumber(),
      active_downlines: active,
      inactive_downlines: friends.length - active,
      kyc_referrals_need: Math.max(0, NEXT_LEVEL - verified),
    };
  };

  api.get('/api/v1/mining_kovras/analysis', async ({ user }): Promise<MiningAnalysis> => {
    // `options.start` is in milliseconds. An hour after it, the world has mined 3600 × 3 = 10,800
    // more and gained 3600 / 20 = 180 miners.
    const seconds = clock.seconds() - Math.floor(options.start / 1000);
    return {
      total_mined: minedHere.plus(others.mined + seconds * others.minedEachSecond).toFixed(0),
      total_users: others.miners + Math.floor(seconds / 20),
      ...(user && ownFigures(user)),
    };
  });

  api.post<{ Body: { otp?: unknown } }>('/api/v1/mining_kovras/mine', async (request): Promise<MineResult> => {
    const user = signedIn(request);
    // Somebody who has never mined counts as 0 and may press at once. The press is allowed again
    // in the very second the countdown ends.
    if ((user.record.next_mine_at ?? 0) > clock.seconds())
      refuse(
        "You've mined already. Come back when the countdown ends.",
        'Bạn đã đào rồi. Hãy quay lại khi hết đếm ngược.',
        'mined_already',
      );
    // Has to come before the countdown is set: a press refused for its code then costs no waiting
    // time and pays nothing.
    codes.check(user, request.body.otp);
    const next_mine_at = clock.seconds() + WAIT;
    // The time is kept on the user's record, where both the check above and the analysis read it.
    user.record.next_mine_at = next_mine_at;
    makers(sandbox).pay(user.id, 'kovra', REWARD, { type: 'mining' });
    minedHere = minedHere.plus(REWARD);
    return { next_mine_at, kovra_user_balance: ledger.account(user.id, 'kovra').balance };
  });

  // Replies at once. The friends who follow the reminder start mining later, as the clock runs,
  // and only then count as active.
  api.post('/api/v1/mining_kovras/remind_friends', async request => {
    downline(sandbox).remindToMine(signedIn(request));
    return {};
  });

  // Works without signing in as well; the link then falls back to the 'vn' pages.
  api.get(
    '/api/v1/mining_kovras/mine_button_popup',
    async ({ user }): Promise<MineButtonPopup> => ({
      popup_url: '/videos/mined-kovra',
      cta_url: `/home/${user?.record.country_code ?? 'vn'}/kovra-whitepaper`,
      cta_label: said('Whitepaper', 'Sách trắng'),
    }),
  );
};
