import { isWebAddress } from '@/platform/allowedAddress';
import type { CheckoutLink, MerchantCheckoutRequest } from './records';

export function requestOf(link: CheckoutLink): MerchantCheckoutRequest {
  const { coin_amount, coin_currency, fiat_amount, fiat_currency } = link;
  const { cancelled_or_completed_callback_url: wayBack } = link;
  return {
    merchantUsername: link.merchant_username,
    description: link.description,
    directToPayer: link.direct_to_payer,
    // Anybody can write such a link: the payer is sent to a page of the web afterwards, or nowhere.
    cancelledOrCompletedCallbackUrl: isWebAddress(wayBack) ? wayBack : undefined,
    ...(coin_amount
      ? { coinCurrency: coin_currency, coinAmount: coin_amount }
      : fiat_amount && { fiatCurrency: fiat_currency, fiatAmount: fiat_amount }),
  };
}
