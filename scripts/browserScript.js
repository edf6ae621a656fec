/**
 * Some of the app's source as one script, for esbuild: what reaches down to a device there finds the browser's way of
 * doing it. Who runs it calls on `app`.
 */
const browserScript = {
  bundle: true,
  globalName: 'app',
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js'],
  jsx: 'automatic',
  define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
};

module.exports = { browserScript };
