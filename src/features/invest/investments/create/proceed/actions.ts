import { action } from '@/core/store/action';
import type { PendingInvestment } from '../../records';

/** Opens what the user has confirmed. */
export const createInvestment = action<PendingInvestment>('vantorix/invest/investments/CREATE_INVESTMENT');
