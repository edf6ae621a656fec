import { partnerPages } from './charges/partnerPages';
import { chargeRequests } from './charges/requests';
import { invoices } from './invoices/invoices';
import { checkouts } from './orders/checkouts';

export const merchant = [chargeRequests, partnerPages, checkouts, invoices];
