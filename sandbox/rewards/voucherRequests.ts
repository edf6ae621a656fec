/*
 * Puts the vouchers of the signed-in user behind HTTP requests: list them, read one, add one by
 * code and redeem one. The handlers only read the input and wrap the result; ownership, status and
 * payment are settled in the voucher service, which refuses by throwing. Setting up also publishes
 * the reward center and its banner.
 */
import {
  type ChangedVoucher,
  SCOPED,
  type UserVoucher,
  type UserVouchers,
  type VoucherScope,
} from '@/features/rewards/vouchers/records';
import { showPictures, signs } from '../core/drawnPictures';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { vouchers } from './vouchers';

/** Those that begin later are there to look forward to. */
const isAvailable = ({ status }: UserVoucher) => status === 'active' || status === 'pending';

export const voucherRequests: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  operator.hint('Vouchers', 'Everybody can add the code WELCOME10 once.');
  const { of, one, add, redeem } = vouchers(sandbox);
  serverSettings(sandbox).bring({ published_features: { reward_center: true } });
  showPictures(api, {
    'reward-center-banner-background.webp': { width: 570, height: 250, ink: '#E2D4EF', sign: signs.wallet },
  });
  const path = '/api/v1/user/user_vouchers';
  api.get<{ Querystring: { scoped?: VoucherScope } }>(path, async (request): Promise<UserVouchers> => {
    // Only the value for unavailable ones turns the filter round. With no scope, or another one,
    // the list holds active and pending vouchers; used and expired ones are left out.
    const wanted = request.query.scoped !== SCOPED.UNAVAILABLE;
    return { user_vouchers: of(signedIn(request)).filter(voucher => isAvailable(voucher) === wanted) };
  });
  api.get<{ Params: { id: string } }>(`${path}/:id`, async request => ({
    user_voucher: one(signedIn(request), request.params.id),
  }));
  // The code is trimmed and put in capitals before the lookup, so welcome10 finds WELCOME10.
  api.post<{ Body: { code?: string } }>(
    path,
    async (request): Promise<ChangedVoucher> => ({
      user_voucher: add(
        signedIn(request),
        String(request.body.code ?? '')
          .trim()
          .toUpperCase(),
      ),
    }),
  );
  api.post<{ Params: { id: string } }>(
    `${path}/:id/redeem`,
    async (request): Promise<ChangedVoucher> => ({ user_voucher: redeem(signedIn(request), request.params.id) }),
  );
};
