const { getDefaultConfig } = require('expo/metro-config');
const arrangeCode = require('./scripts/arrangeCode');
const { stateOfIndexes } = require('./scripts/directImports');

const config = getDefaultConfig(__dirname);
// What the bundler has kept was made with our own plugin and the indexes as they were then.
config.cacheVersion = stateOfIndexes();
// redux-saga comes once: otherwise half of it is found in one form and half in another.
config.resolver.unstable_conditionsByPlatform.web.push('module');
const { customSerializer } = config.serializer;

config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
  const result = await customSerializer(entry, preModules, graph, options);
  // Phones load all code at once, and the development server gets one text. Source maps fit the bundler's own files.
  const isWebsite = graph.transformOptions.platform === 'web' && result.artifacts;
  if (!isWebsite || options.serializerOptions?.includeSourceMaps) return result;
  const idOf = path => options.createModuleId(path, { platform: 'web', environment: 'client' });
  return arrangeCode(result, entry, graph, idOf);
}, customSerializer);

module.exports = config;
