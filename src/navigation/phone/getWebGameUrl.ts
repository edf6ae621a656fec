import { getServerEnvFromStore } from '@/core/env';
import { settings } from '@/platform/settings';

/** The operator's own domain, where the server names none. */
const MAIN_DOMAIN = 'vantorix.com';

/** A site of the operator beside the exchange, such as a game. */
export const siteOf = (subdomain: string) =>
  settings.GAME_SITES_URL
    ? settings.GAME_SITES_URL + subdomain
    : `https://${subdomain}.${getServerEnvFromStore('root_domain', MAIN_DOMAIN)}`;

/** The lucky draw on the web. */
export const getWebGameUrl = () => siteOf(getServerEnvFromStore('lucky_draw_subdomain', 'lucky-draw'));
