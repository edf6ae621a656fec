const { getDefaultConfig } = require('expo/metro-config');
const arrangeCode = require('./scripts/arrangeCode');
const { stateOfIndexes } = require('./scripts/directImports');
const { nameFully } = require('./scripts/ownNames');
const { lightModule } = require('./scripts/lightModules');

const config = getDefaultConfig(__dirname);
// What the bundler has kept was made with our own plugin and the indexes as they were then.
config.cacheVersion = stateOfIndexes();
// Letters beyond English travel as they are written: as "\u06a9" each would be three times as long.
config.transformer.minifierConfig.output.ascii_only = false;
// redux-saga comes once: otherwise half of it is found in one form and half in another.
config.resolver.unstable_conditionsByPlatform.web.push('module');
// During development the packages stand there themselves, with their warnings.
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  const light = platform === 'web' && !context.dev && found.type === 'sourceFile' && lightModule(found.filePath);
  return light ? { type: 'sourceFile', filePath: light } : found;
};
const { customSerializer } = config.serializer;

config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
  const result = await customSerializer(entry, preModules, graph, options);
  // Phones load all code at once, and the development server gets one text.
  if (graph.transformOptions.platform !== 'web' || !result.artifacts) return result;
  if (options.serializerOptions?.includeSourceMaps) return inPlace(result);
  const idOf = path => options.createModuleId(path, { platform: 'web', environment: 'client' });
  return arrangeCode(result, entry, graph, idOf);
}, customSerializer);

/** Source maps fit the bundler's own files. */
const inPlace = ({ artifacts, assets }) => ({
  artifacts: artifacts.map(file => (file.type === 'js' ? { ...file, source: nameFully(file.source) } : file)),
  assets,
});

module.exports = config;
