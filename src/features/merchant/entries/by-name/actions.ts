/*
 * Actions of the page that pays a shop by its name: one makes the payment, the others load the
 * shop and bring its data or the reason it failed.
 */
import { action } from '@/core/store/action';
import type { NamedShop } from './records';

interface PaymentByName {
  /** In USDT. */
  amount: string;
  message: string;
  merchantUsername: string;
}

/**
 * `onAnswered` is called when the request is over, whichever way it went.
 */
export const createMerchantPayment = action<PaymentByName & { onAnswered?: () => void }>(
  'vantorix/MerchantPayment/CREATE_MERCHANT_PAYMENT',
);

const shop = (name: string) => `vantorix/MerchantPayment/${name}`;
/** By the username of whoever it belongs to. */
export const loadShop = action<string>(shop('LOAD_SHOP'));
export const loadShopSuccess = action<NamedShop>(shop('LOAD_SHOP_SUCCESS'));
export const loadShopFailed = action<string>(shop('LOAD_SHOP_FAILED'));
