import { action } from '@/core/store/action';

/** The token of a mailed link. */
export const verifyToken = action<{ verify_token: string }>('vantorix/sell-order/VERIFY_TOKEN');
