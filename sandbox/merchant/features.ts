import { partnerPages } from './charges/partnerPages';
import { chargeRequests } from './charges/requests';
import { invoices } from './invoices/invoices';
import { checkouts } from './orders/checkouts';
import { owner } from './owner/features';
import { registrationRequests } from './registration/requests';

export const merchant = [chargeRequests, partnerPages, checkouts, invoices, registrationRequests, ...owner];
