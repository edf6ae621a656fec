import { voucherRequests } from './voucherRequests';

export const rewards = [voucherRequests];
