import type { ExpoConfig } from 'expo/config';
import unloaded from './src/words/unloaded.json';

const { camera, microphone, photos, face } = unloaded.en;

/** How iPhones call our languages, where they have a name of their own. */
const tags: Record<string, string> = { 'zh-CN': 'zh-Hans', 'zh-TW': 'zh-Hant' };

/** An iPhone asks in its own language. */
const questions = Object.entries(unloaded).map(([language, { camera, microphone, photos, face }]) => [
  tags[language] ?? language,
  {
    ios: {
      NSCameraUsageDescription: camera,
      NSMicrophoneUsageDescription: microphone,
      NSPhotoLibraryUsageDescription: photos,
      NSFaceIDUsageDescription: face,
    },
  },
]);

if (process.env.UPDATES_URL && !process.env.UPDATES_CERTIFICATE)
  throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: phones take no code that nobody has signed.');

/**
 * Where the links in our mails lead: to the server that was asked for them, which is another one where the first is out of
 * reach. Phones hand them to the app alone, once each site has vouched for it.
 */
const servers = new URLSearchParams(process.env.EXPO_PUBLIC_BUILT_IN_API_DOMAINS).getAll('domains');
const addresses = [process.env.EXPO_PUBLIC_API_URL ?? '', ...servers];
const sites = [...new Set(addresses.flatMap(address => /^https:\/\/([^/:]+)/.exec(address)?.[1] ?? []))];

const facebookApp = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;

const config: ExpoConfig = {
  name: 'Vantorix',
  slug: 'vantorix',
  // The others bring the user back from the sign-in pages of other companies.
  scheme: ['vantorix', 'com.vantorix.app', ...(facebookApp ? [`fb${facebookApp}`] : [])],
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  backgroundColor: '#F6F4F8',
  // New code over the air comes from the server that the build names; without one there is none.
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    enabled: !!process.env.UPDATES_URL,
    url: process.env.UPDATES_URL,
    // Phones take only code that was signed with the key of this certificate, whoever holds the server.
    ...(process.env.UPDATES_CERTIFICATE && {
      codeSigningCertificate: process.env.UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }),
  },
  ios: {
    bundleIdentifier: 'com.vantorix.app',
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: sites.map(site => `applinks:${site}`),
    config: { usesNonExemptEncryption: false },
  },
  android: {
    package: 'com.vantorix.vantorix',
    blockedPermissions: ['android.permission.RECORD_AUDIO'], // the phone's own camera app films
    intentFilters: sites.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: sites.map(host => ({ scheme: 'https', host, pathPattern: '/.*/.*/login/.*' })),
          },
        ]
      : [],
    // The key file of the push service; it belongs to the operator and not into this repository.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#8442A6' },
  },
  locales: Object.fromEntries(questions),
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-splash-screen', { image: './assets/icon.png', backgroundColor: '#8442A6', imageWidth: 160 }],
    // Which way screens run is said by the language of the app and not by the phone's (`src/platform/turnScreens.ts`): with
    // a setting here, it would be forgotten at each start.
    'expo-localization',
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: face }],
    ['expo-camera', { cameraPermission: camera, microphonePermission: microphone }],
    ['expo-image-picker', { photosPermission: photos, cameraPermission: camera, microphonePermission: microphone }],
    [
      'expo-notifications',
      {
        icon: './assets/notification.png',
        color: '#8442A6',
        sounds: ['./assets/sounds/ding.mp3', './assets/sounds/exorcist.mp3'],
        // Without it iPhones hand over nothing that has no text while the app is closed.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ['expo-audio', { microphonePermission: microphone, enableBackgroundPlayback: false }],
    'expo-apple-authentication',
    'expo-web-browser',
  ],
};

export default config;
