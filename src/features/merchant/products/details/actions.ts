/*
 * The request for a product and its two outcomes. The page's refresh fills refreshingScreen, while
 * useProduct leaves it out.
 */
import { action } from '@/core/store/action';
import type { MerchantProduct } from '../records';

const type = (name: string) => `vantorix/MerchantProductDetails/${name}`;

export const loadMerchantProduct = action<{ id: string; refreshingScreen?: string }>(type('LOAD_MERCHANT_PRODUCT'));
/**
 * Also dispatched by the edit routine, with the record that an update returns.
 */
export const loadMerchantProductSuccess = action<{ data: MerchantProduct }>(type('LOAD_MERCHANT_PRODUCT_SUCCESS'));
export const loadMerchantProductError = action<{ message: string }>(type('LOAD_MERCHANT_PRODUCT_ERROR'));
