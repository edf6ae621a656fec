/*
 * Maps the names of the merchant routes to their addresses and to what each page demands.
 * `satisfies` checks the map against RoutesMap but keeps the exact names and addresses in its
 * type. The landing, checkout, order and confirmation pages set no access here. Ids take digits
 * only, so '/merchant/products/create' cannot be read as the details of a product called 'create'.
 * Parts with a question mark may be left out: '/payments-and-invoices' matches without category or
 * status.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * `as const` keeps 'user' as a literal type instead of widening it to string.
 */
const forUsers = { access: 'user' } as const;

/** Shops that take coins. */
export const routes = {
  'root.merchantLandingPage': { url: '/vantorix_pay' },
  'root.merchantPaymentPay': { url: '/payments/:ref', data: { access: 'user', title: 'payment', noTitle: true } },
  'root.merchantCheckout': { url: '/merchant/checkout', data: { leadsOn: true } },
  'root.merchantPaymentCreate': { url: '/merchant/pay/:merchantUsername', data: forUsers },
  'root.merchantOrder': { url: '/merchant/order/:merchantProductRef' },
  'root.merchantPaymentConfirmation': { url: '/merchant/confirm/:ref' },
  'root.merchantDashboard': { url: '/merchant/dashboard/:category?', data: forUsers },
  'root.merchantChargeDetails': { url: '/merchant/charges/:id(\\d+)', data: forUsers },
  'root.merchantProductCreate': { url: '/merchant/products/create', data: forUsers },
  'root.merchantProductEdit': { url: '/merchant/products/:id(\\d+)/edit', data: forUsers },
  'root.merchantProductDetails': { url: '/merchant/products/:id(\\d+)', data: forUsers },
  'root.merchantProfile': { url: '/merchant/profile', data: forUsers },
  'root.merchantInvoiceCreate': { url: '/merchant/invoices/create', data: forUsers },
  'root.merchantInvoiceDetails': { url: '/merchant/invoices/:id(\\d+)', data: forUsers },
  'root.merchantRegistrationRequestCreate': {
    url: '/vantorix_pay/merchant_registration_requests/create',
    data: forUsers,
  },
  'root.merchantRegistrationRequestResult': {
    url: '/vantorix_pay/merchant_registration_requests/result',
    data: forUsers,
  },
  'root.paymentGatewayUserDashboard': {
    url: '/payments-and-invoices/:category?/:status?',
    data: { access: 'user', title: 'payments_and_invoices', noTitle: true },
  },
} satisfies RoutesMap;
