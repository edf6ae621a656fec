import { reportError } from '@/core/analytics';
import { type Persistence, throttleTimeFast } from '@/core/store';
import { keychain } from '@/platform/keychain';
import type { CurrentUserRecord } from './records';
import type { CurrentUserState } from './slice';

/** What screens read before the first answer of a new start; everything else waits for that answer. */
const userWhitelistFields = [
  'id',
  'username',
  'name',
  'country_code',
  'status',
  'level',
  'level_name',
  'kyc_level',
  'doc_status',
  'basic_doc_status',
  'doc_country',
  'phone_number_status',
  'phone_number_verified',
  'authenticator_enabled',
  'touch_id_enabled',
  'can_buy',
  'can_sell',
  'p2p_v2_enabled',
  'p2p_offer_list_v2_1_enabled',
  'trusted_banker',
  'allowed_payment_gateway_features',
  'testing_features',
  'settings',
  'active_trades_count',
  'credit_balance',
  'credit_rank',
] as const satisfies (keyof CurrentUserRecord)[];

/** The token opens the user's private channels: on a phone it lies in the keychain, in a browser it ends with the page. */
const SOCKET_TOKEN = 'socket-token';
let keptToken: string | undefined;

// A keychain that is locked signs nobody out: the token comes again with the user.
async function keepToken(token?: string) {
  if (token === keptToken) return;
  try {
    await (token ? keychain.write('user', token, SOCKET_TOKEN) : keychain.remove(SOCKET_TOKEN));
    keptToken = token;
  } catch (error) {
    reportError(error);
  }
}

async function readToken() {
  try {
    keptToken = (await keychain.read(SOCKET_TOKEN))?.secret;
  } catch (error) {
    reportError(error);
  }
  return keptToken;
}

const whitelisted = (user: CurrentUserRecord) =>
  Object.fromEntries(userWhitelistFields.map(field => [field, user[field]])) as unknown as CurrentUserRecord;

export const keptSession: Persistence<CurrentUserState> = {
  throttle: throttleTimeFast,
  async write({ user, lastUpdated, showInAppReview }) {
    await keepToken(user?.socket_token);
    return { user: user && whitelisted(user), lastUpdated, showInAppReview };
  },
  read: async ({ user, ...rest }) => ({ ...rest, user: user && { ...user, socket_token: await readToken() } }),
};
