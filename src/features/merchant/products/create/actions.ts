/*
 * Carries the form's fields to the routine that posts them.
 */
import { action } from '@/core/store/action';
import type { ProductFields } from '../records';

export const createMerchantProduct = action<ProductFields>('vantorix/MerchantProduct/CREATE_MERCHANT_PRODUCT');
