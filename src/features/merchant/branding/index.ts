/** Who is paid and by whom it is done, and how long there is to pay: on every page that a shop's customers see. */
export { MerchantBrandingHeader } from './MerchantBrandingHeader';
export { MerchantPaymentCountDownTimer } from './MerchantPaymentCountDownTimer';
export { MerchantStanding } from './MerchantStanding';
export { PoweredByVantorixBanner } from './PoweredByVantorixBanner';
