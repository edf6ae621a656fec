const { stateOfIndexes } = require('./scripts/directImports');

module.exports = api => {
  const test = api.env('test');
  const isFinishedWebsite = api.caller(caller => caller?.platform === 'web' && !caller.isDev);
  return {
    presets: ['babel-preset-expo'],
    // jest loads modules with require; Metro needs `import()` to stay, because it splits the bundle there.
    plugins: [
      // Tests keep what was compiled under these options.
      ['./scripts/directImports', { indexes: stateOfIndexes() }],
      ...(isFinishedWebsite ? ['./scripts/markOwnNames'] : []),
      ...(test ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  };
};
