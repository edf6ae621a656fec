import type { PageList } from '@/navigation/router/pageList';

/** Shops that take coins, and those who pay there. */
export const pages: PageList = {
  'root.merchantCheckout': () => import('./entries/checkout'),
  'root.merchantInvoiceCreate': () => import('./invoices/create'),
  'root.merchantInvoiceDetails': () => import('./invoices/details'),
  'root.merchantOrder': () => import('./entries/order'),
  'root.merchantPaymentConfirmation': () => import('./entries/confirmation'),
  'root.merchantPaymentCreate': () => import('./entries/by-name'),
  'root.merchantPaymentPay': () => import('./payment'),
  'root.paymentGatewayUserDashboard': () => import('./user-dashboard'),
};
