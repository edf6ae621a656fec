import type { FastifyInstance } from 'fastify';

/** By these the stores know our apps; `app.config.ts` gives them their names. */
const ANDROID_APP = 'com.vantorix.vantorix';
const IPHONE_APP = 'com.vantorix.app';

/** Who signed the apps of this exchange. */
export interface AppSigners {
  /** SHA-256 fingerprints of the certificates that sign the Android app, with commas between them. */
  ANDROID_CERTIFICATES?: string;
  /** The team that the iPhone app belongs to, as Apple writes it. */
  APPLE_TEAM_ID?: string;
}

/** Phones ask whether site and app belong together. Only then a link from our mails opens the app, and no other one. */
export function vouchForApps(
  api: FastifyInstance,
  { ANDROID_CERTIFICATES: certificates, APPLE_TEAM_ID: team }: AppSigners,
) {
  if (certificates)
    api.get('/.well-known/assetlinks.json', async () => [
      {
        relation: ['delegate_permission/common.handle_all_urls'],
        target: {
          namespace: 'android_app',
          package_name: ANDROID_APP,
          sha256_cert_fingerprints: certificates.split(',').map(one => one.trim()),
        },
      },
    ]);
  if (team)
    api.get('/.well-known/apple-app-site-association', async () => ({
      applinks: { details: [{ appIDs: [`${team}.${IPHONE_APP}`], components: [{ '/': '/*/*/login/*' }] }] },
    }));
}
