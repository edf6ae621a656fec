import { getServerEnvFromStore } from '@/core/env';

/** The operator's own domain, where the server names none. */
const MAIN_DOMAIN = 'vantorix.com';

/** The lucky draw on the web. */
export const getWebGameUrl = () =>
  `https://${getServerEnvFromStore('lucky_draw_subdomain', 'lucky-draw')}.${getServerEnvFromStore('root_domain', MAIN_DOMAIN)}`;
