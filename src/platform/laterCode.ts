/** Lets a browser fetch the parts of the code that a page brings with `import()`. To be imported before anything else. */
import 'expo/src/async-require';

// During development the open page shows each change of the source. This has to be there before React is.
if (__DEV__) require('expo/src/async-require/setup');

/** What the bundler's own start leaves behind, and the files of each part, written into the finished website. */
const scope = globalThis as unknown as {
  __r: { importAll(part: number): unknown };
  __loadBundleAsync: (path: string) => Promise<unknown>;
  __codeFiles?: Record<string, string[]>;
  __startArrived?: () => void;
};
const { __r: bundler, __loadBundleAsync: loadFile, __codeFiles: files } = scope;

const LONGEST_HEAD_START = 250;

if (files) {
  const arrived = new Set<string>();
  // The first parts are asked for while the start itself still arrives, and lean on it.
  const started = new Promise(resolve => document.addEventListener('DOMContentLoaded', resolve));
  // On a slow line they would hold each other up: the start is worked on while the parts arrive.
  const arrives = new Promise<void>(resolve => {
    scope.__startArrived = resolve;
    setTimeout(resolve, LONGEST_HEAD_START);
  });
  scope.__loadBundleAsync = async part => {
    await arrives;
    await Promise.all([started, ...(files[part] ?? []).map(loadFile)]);
    arrived.add(part);
  };

  // An `import()` first looks whether the part is there already. One that has only half arrived would fail for good.
  const { importAll } = bundler;
  bundler.importAll = part => {
    if (files[part] && !arrived.has(String(part))) throw new Error('This part is still on its way.');
    return importAll(part);
  };
}
