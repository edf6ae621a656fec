const { getDefaultConfig } = require('expo/metro-config');
const arrangeCode = require('./scripts/arrangeCode');

const config = getDefaultConfig(__dirname);
const { customSerializer } = config.serializer;

config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
  const result = await customSerializer(entry, preModules, graph, options);
  // Only a finished website comes as files; phones and the development server get one text. Source maps fit the
  // bundler's own files.
  if (!result.artifacts || options.serializerOptions?.includeSourceMaps) return result;
  const idOf = path => options.createModuleId(path, { platform: 'web', environment: 'client' });
  return arrangeCode(result, entry, graph, idOf);
}, customSerializer);

module.exports = config;
