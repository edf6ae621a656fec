/** Lets a browser fetch the parts of the code that a page brings with `import()`. To be imported before anything else. */

// The finished website has a loader of its own, `scripts/codeLoader.js`.
if (!('__files' in globalThis)) require('expo/src/async-require');

// During development the open page shows each change of the source. This has to be there before React is.
if (__DEV__) require('expo/src/async-require/setup');
