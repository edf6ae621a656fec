const { join } = require('node:path');

/**
 * Parts of packages that only older browsers need, or that nobody here uses, and what stands in for them on the website.
 * The first screen would wait for them. A stand-in keeps the names that its package offers; what several of them share
 * stands outside of their folder, among our own modules.
 */
const STAND_INS = {
  checkStyles: ['react-native-web/dist/exports/StyleSheet/validate.js'],
  styleRules: ['react-native-web/dist/exports/StyleSheet/compiler/index.js'],
  styleSheet: ['react-native-web/dist/exports/StyleSheet/dom/index.js'],
  prefixStyles: ['react-native-web/dist/modules/prefixStyles/index.js'],
  view: ['react-native-web/dist/exports/View/index.js'],
  text: ['react-native-web/dist/exports/Text/index.js'],
  storeHooks: ['react-redux/dist/react-redux.mjs'],
  domProps: ['react-native-web/dist/modules/createDOMProps/index.js'],
  colorNumber: ['@react-native/normalize-colors/index.js'],
  color: ['color/index.js'],
  animatedList: ['AnimatedFlatList.js', 'AnimatedSectionList.js'].map(
    name => `react-native-web/dist/vendor/react-native/Animated/components/${name}`,
  ),
  navigationAddresses: [
    '@react-navigation/core/lib/module/getPathFromState.js',
    '@react-navigation/core/lib/module/getStateFromPath.js',
    '@react-navigation/core/lib/module/validatePathConfig.js',
    '@react-navigation/native/lib/module/useLinkBuilder.js',
    '@react-navigation/native/lib/module/useLinking.js',
  ],
};

const folder = join(__dirname, '../src/platform/light');
const standIns = new Map(
  Object.entries(STAND_INS).flatMap(([name, parts]) => parts.map(part => [part, join(folder, `${name}.ts`)])),
);

/** The file to load in place of this one, if there is any. */
exports.lightModule = path => standIns.get(path.replaceAll('\\', '/').split('/node_modules/').at(-1));
