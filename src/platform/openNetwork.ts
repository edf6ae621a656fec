import { embedSslPrivateSsl, injectCustomCookie } from './networkSecurity';
import { readValueFromFirebaseDb, subscribeToFirebaseDb } from './realtimeDatabase';
import {
  getAvailableDomains,
  getCloudflareKeyAlias,
  getCloudflareKeySecret,
  isRealTimeCookieEnable,
} from './remoteConfig';
import { getRemoteFileAddress } from './remoteFiles';
import { isProdEnv } from './target';

/** Gives the phone's requests what the operator's servers ask for there. */
export async function openNetwork() {
  await applyCloudflareKey();
  if (isRealTimeCookieEnable() && isProdEnv) await applyCustomCookies();
}

/** Without its certificate the app still runs, wherever the servers do not ask for one. */
async function applyCloudflareKey() {
  try {
    const key = await getRemoteFileAddress('/vantorix-mobile/native_mobile_certificate_cloudflare.key');
    const certificate = await getRemoteFileAddress('/vantorix-mobile/native_mobile_certificate_cloudflare.cert');
    const alias = getCloudflareKeyAlias();
    const secret = getCloudflareKeySecret();
    if (key && certificate && alias && secret) await embedSslPrivateSsl(key, certificate, alias, secret);
  } catch {}
}

/** Some networks let only requests through that carry a cookie of the operator, which changes now and then. */
async function applyCustomCookies() {
  const inject = (cookie: unknown) => injectCustomCookie(String(cookie ?? ''), getAvailableDomains());
  try {
    await inject(await readValueFromFirebaseDb('/custom_cookie'));
    subscribeToFirebaseDb('/custom_cookie', cookie => void inject(cookie).catch(() => {}));
  } catch {}
}
