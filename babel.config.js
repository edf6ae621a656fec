module.exports = api => {
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // jest loads modules with require; Metro needs `import()` to stay, because it splits the bundle there.
    plugins: ['./scripts/directImports', ...(test ? ['@babel/plugin-transform-dynamic-import'] : [])],
  };
};
