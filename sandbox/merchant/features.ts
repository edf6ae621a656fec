/*
 * Gathers the merchant features of the sandbox into one flat list; the owner folder exports a list
 * itself and is spread, so that no list stands inside another.
 */
import { partnerPages } from './charges/partnerPages';
import { chargeRequests } from './charges/requests';
import { invoices } from './invoices/invoices';
import { checkouts } from './orders/checkouts';
import { orders } from './orders/orders';
import { owner } from './owner/features';
import { registrationRequests } from './registration/requests';
import { shopPages } from './shops/shopPages';

export const merchant = [
  shopPages,
  chargeRequests,
  partnerPages,
  checkouts,
  orders,
  invoices,
  registrationRequests,
  ...owner,
];
