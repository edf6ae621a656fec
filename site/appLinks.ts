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
export function appLinks(path: string, signers = process.env as AppSigners): object | undefined {
  const { ANDROID_CERTIFICATES: certificates, APPLE_TEAM_ID: team } = signers;
  if (certificates && path === '/.well-known/assetlinks.json')
    return [
      {
        relation: ['delegate_permission/common.handle_all_urls'],
        target: {
          namespace: 'android_app',
          package_name: ANDROID_APP,
          sha256_cert_fingerprints: certificates.split(',').map(one => one.trim()),
        },
      },
    ];
  if (team && path === '/.well-known/apple-app-site-association')
    return { applinks: { details: [{ appIDs: [`${team}.${IPHONE_APP}`], components: [{ '/': '/*/*/login/*' }] }] } };
}
