import { getApiAddress } from '@/core/http';

/**
 * A form that is posted to "javascript:…" runs it in our own page. Only an encrypted address of the web is let through, or
 * one of the exchange itself, which stands on one's own machine while one works on the app.
 */
export const isSafeToPost = (address: string) =>
  /^https:\/\//i.test(address) || address.startsWith(`${getApiAddress()}/`);
