import { chargeRequests } from './charges/requests';

export const merchant = [chargeRequests];
