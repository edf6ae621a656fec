import { SERVER_ENV } from '@/core/env/globals';

/** A malformed expression of the server matches nothing, rather than taking the page down. */
const matches = (address: string) => (expression: string) => {
  try {
    return new RegExp(expression).test(address);
  } catch {
    return false;
  }
};

/** Frames of the sites that the server names get a height of our own. */
export const isFrameOfKnownSite = (address = '') =>
  Boolean(address) && (SERVER_ENV.markdown_iframe_convertible_url_regexes ?? []).some(matches(address));
