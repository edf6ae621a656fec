import type { PageList } from '@/navigation/router/pageList';

/** Shops that take coins, and those who pay there. */
export const pages: PageList = {
  'root.merchantChargeDetails': () => import('./charge-details'),
  'root.merchantCheckout': () => import('./entries/checkout'),
  'root.merchantDashboard': () => import('./dashboard'),
  'root.merchantInvoiceCreate': () => import('./invoices/create'),
  'root.merchantInvoiceDetails': () => import('./invoices/details'),
  'root.merchantLandingPage': () => import('./landing'),
  'root.merchantOrder': () => import('./entries/order'),
  'root.merchantPaymentConfirmation': () => import('./entries/confirmation'),
  'root.merchantPaymentCreate': () => import('./entries/by-name'),
  'root.merchantPaymentPay': () => import('./payment'),
  'root.merchantProductCreate': () => import('./products/create'),
  'root.merchantProductDetails': () => import('./products/details'),
  'root.merchantProductEdit': () => import('./products/edit'),
  'root.merchantProfile': () => import('./profile'),
  'root.merchantRegistrationRequestCreate': () => import('./registration/create'),
  'root.merchantRegistrationRequestResult': () => import('./registration/result'),
  'root.paymentGatewayUserDashboard': () => import('./user-dashboard'),
};
