const { stateOfIndexes } = require('./scripts/directImports');

module.exports = api => {
  const test = api.env('test');
  const isFinishedWebsite = api.caller(caller => caller?.platform === 'web' && !caller.isDev);
  // The development server follows each change of an index; what was put in its place would stay as it was.
  const isFollowing = !test && api.caller(caller => Boolean(caller?.isDev));
  return {
    // Tests run what phones run. Jest names no engine, and the preset would compile for one that is long gone.
    presets: [['babel-preset-expo', test ? { unstable_transformProfile: 'hermes-stable' } : {}]],
    // jest loads modules with require; Metro needs `import()` to stay, because it splits the bundle there.
    plugins: [
      // Tests keep what was compiled under these options.
      ...(isFollowing ? [] : [['./scripts/directImports', { indexes: stateOfIndexes() }]]),
      ...(isFinishedWebsite ? ['./scripts/markOwnNames', './scripts/leaveOut'] : []),
      ...(test ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  };
};
