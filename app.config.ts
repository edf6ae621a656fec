import type { ExpoConfig } from 'expo/config';

const camera = 'Vantorix uses the camera to scan payment codes and to photograph proofs of payment.';
const photos = 'Vantorix opens your pictures so that you can attach a proof of payment.';

const config: ExpoConfig = {
  name: 'Vantorix',
  slug: 'vantorix',
  scheme: 'vantorix',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  backgroundColor: '#F6F4F8',
  ios: { bundleIdentifier: 'com.vantorix.app', supportsTablet: true, config: { usesNonExemptEncryption: false } },
  android: {
    package: 'com.vantorix.app',
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#8442A6' },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-splash-screen', { image: './assets/icon.png', backgroundColor: '#8442A6', imageWidth: 160 }],
    'expo-localization',
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: 'Vantorix confirms sensitive actions with your face.' }],
    ['expo-camera', { cameraPermission: camera, recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: photos, cameraPermission: camera }],
    'expo-notifications',
  ],
};

export default config;
