import { SCOPED, type UserVoucher, type UserVouchers, type VoucherScope } from '@/rewards/vouchers/records';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { vouchers } from './vouchers';

/** Those that begin later are there to look forward to. */
const isAvailable = ({ status }: UserVoucher) => status === 'active' || status === 'pending';

export const voucherRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const { of, one } = vouchers(sandbox);
  const path = '/api/v1/user/user_vouchers';
  api.get<{ Querystring: { scoped?: VoucherScope } }>(path, async (request): Promise<UserVouchers> => {
    const wanted = request.query.scoped !== SCOPED.UNAVAILABLE;
    return { user_vouchers: of(signedIn(request)).filter(voucher => isAvailable(voucher) === wanted) };
  });
  api.get<{ Params: { id: string } }>(`${path}/:id`, async request => ({
    user_voucher: one(signedIn(request), request.params.id),
  }));
};
