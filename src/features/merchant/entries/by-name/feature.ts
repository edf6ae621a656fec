import type { Feature } from '@/core/store';
import { watchMerchantPaymentCreate } from './routine';

export const merchantPaymentCreateFeature: Feature = { routines: { watchMerchantPaymentCreate } };
