import { referral } from './referral/requests';
import { voucherRequests } from './voucherRequests';

export const rewards = [voucherRequests, referral];
