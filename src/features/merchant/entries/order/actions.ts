/*
 * Carries the talk between the order page, its saga and its slice: the page asks for a product or
 * an order, and the saga reports the product and the start and end of submitting.
 */
import { action } from '@/core/store/action';
import type { MerchantProduct } from '../../products/records';
import type { MerchantOrderRequest } from './records';

/**
 * The prefix keeps START_SUBMITTING here apart from the invoice form's action of the same name.
 */
const type = (name: string) => `vantorix/MerchantOrder/${name}`;

export const loadMerchantProduct = action<{ ref: string }>(type('LOAD_MERCHANT_PRODUCT'));
export const loadMerchantProductSuccess = action<{ data: MerchantProduct }>(type('LOAD_MERCHANT_PRODUCT_SUCCESS'));
export const createMerchantOrder = action<MerchantOrderRequest>(type('CREATE_MERCHANT_ORDER'));
export const startSubmitting = action(type('START_SUBMITTING'));
export const doneSubmitting = action(type('DONE_SUBMITTING'));
