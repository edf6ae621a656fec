/*
 * Carries the changed fields together with the product's id.
 */
import { action } from '@/core/store/action';
import type { ProductFields } from '../records';

export const updateMerchantProduct = action<ProductFields & { id: number }>(
  'vantorix/MerchantProduct/UPDATE_MERCHANT_PRODUCT',
);
