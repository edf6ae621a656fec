/*
 * Maps the shop pages' state names to address patterns, as plain data that laterRoutes spreads
 * into its table. The landing page and the payment page carry no access mark; the others share one
 * record that asks for a user. The id of a detail page matches digits only.
 */
import type { RoutesMap } from '@/core/location/records';

const forUsers = { access: 'user' } as const;

/** Shops that take coins. */
export const merchantRoutes = {
  'root.merchantLandingPage': { url: '/vantorix_pay' },
  'root.merchantPaymentPay': { url: '/payments/:ref' },
  'root.merchantDashboard': { url: '/merchant/dashboard/:category?', data: forUsers },
  'root.merchantChargeDetails': { url: '/merchant/charges/:id(\\d+)', data: forUsers },
  'root.merchantProductDetails': { url: '/merchant/products/:id(\\d+)', data: forUsers },
  'root.merchantProfile': { url: '/merchant/profile', data: forUsers },
  'root.merchantInvoiceDetails': { url: '/merchant/invoices/:id(\\d+)', data: forUsers },
  'root.merchantRegistrationRequestCreate': { url: '/merchant/register', data: forUsers },
  'root.merchantRegistrationRequestResult': { url: '/merchant/register/result', data: forUsers },
  'root.paymentGatewayUserDashboard': { url: '/payments-and-invoices/:category?/:status?', data: forUsers },
} satisfies RoutesMap;
