/** The first that fits: many browsers also name those that they are built on. */
const BROWSERS: [RegExp, string][] = [
  [/Edg/, 'Edge'],
  [/OPR/, 'Opera'],
  [/SamsungBrowser/, 'Samsung Internet'],
  [/Firefox|FxiOS/, 'Firefox'],
  [/Chrome|CriOS/, 'Chrome'],
  [/Safari/, 'Safari'],
];
const SYSTEMS: [RegExp, string][] = [
  [/Android/, 'Android'],
  [/iPhone|iPad|iPod/, 'iOS'],
  [/Windows/, 'Windows'],
  [/Mac OS/, 'macOS'],
  [/Linux|CrOS/, 'Linux'],
];

const nameIn = (names: [RegExp, string][]) => names.find(([sign]) => sign.test(navigator.userAgent))?.[1] ?? '';

/** What the user will know this device by in a list. A browser doesn't tell its model. */
export const deviceName = () => ({ browser: nameIn(BROWSERS), os: nameIn(SYSTEMS), device: '' });
