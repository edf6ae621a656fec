import { getServerEnvFromStore } from '@/core/env';

const BANKS_REST_FROM = 22;

/** Late in the evening, banks of this country may carry a transfer out on the next morning. */
export const getShowDelayMessage = (payment: unknown, now = new Date()) =>
  Boolean(payment) && getServerEnvFromStore('current_country') === 'vn' && now.getHours() >= BANKS_REST_FROM;
