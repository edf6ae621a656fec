import { getCoinWithdrawalFeeFromLayer } from '@/core/accounts';
import { type Amount, subtract } from '@/core/amounts';
import { amountText } from '../received';
import type { MerchantCharge, PaymentMethod } from './records';

/**
 * A bought coin can go on to an address outside, for a fee that the merchant bears; nothing when it does not. Until the
 * charge has its own fee, the network's usual one is told.
 */
export function outsideTransfer(charge: MerchantCharge, method: PaymentMethod | null = charge.payment_method) {
  const { coin_address, coin_layer, coin_currency: coin, coin_amount } = charge;
  if (!coin_address || method !== 'buy_coin') return;
  const fee: Amount = charge.coin_withdrawal_fee ?? getCoinWithdrawalFeeFromLayer(coin, coin_layer ?? undefined);
  return {
    formattedWithdrawalFee: amountText(fee, coin),
    formattedReceivingAmount: amountText(subtract(coin_amount, fee), coin),
  };
}
