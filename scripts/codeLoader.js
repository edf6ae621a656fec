/**
 * The first lines that a visitor's browser runs: they hold the modules of all files, and fetch the files that an
 * `import()` needs. During development the bundler's own start does this.
 */
const FOLDER = '/_expo/static/js/web/';
const LONGEST_HEAD_START = 250;
/** In ms: so long after a file was lost it is asked for again. Only then does whoever needs it hear of the loss. */
const PAUSES = [1000, 3000];

const modules = new Map();
const filesOf = new Map();
const arrivals = new Map();
let restOfList;

// The first parts are asked for while the start itself still arrives, and lean on it.
const started = new Promise(resolve => document.addEventListener('DOMContentLoaded', resolve));
// On a slow line they would hold each other up. They are asked for when the start has come, before it is worked on.
let waiting = [];
globalThis.__startArrived = () => {
  for (const script of waiting) document.head.append(script);
  waiting = undefined;
  globalThis.__startArrived = () => {};
};
setTimeout(() => __startArrived(), LONGEST_HEAD_START);

/** Some modules stand in several files: the first one counts. */
globalThis.__d = (factory, id, dependencies) => {
  if (!modules.has(id)) modules.set(id, { factory, dependencies, exports: {} });
};

globalThis.__r = id => {
  const module = modules.get(id);
  const { factory } = module;
  if (factory) {
    module.factory = undefined;
    try {
      factory(globalThis, __r, undefined, offer, module, module.exports, module.dependencies);
    } catch (error) {
      module.factory = factory; // whoever asks next is told as well
      throw error;
    }
  }
  return module.exports;
};

/** What a module exports is read when it is used: two modules may need each other. */
function offer(exports, getters) {
  Object.defineProperty(exports, '__esModule', { value: true });
  for (const name in getters) Object.defineProperty(exports, name, { enumerable: true, get: getters[name] });
}

/** `import()` of a module that is there from the start. */
__r.now = async id => {
  const exports = __r(id);
  return exports.__esModule ? exports : { ...exports, default: exports };
};

/** `import()` of a part that has files of its own. */
__r.later = async part => {
  if (!filesOf.has(part)) await fetchFile(restOfList);
  await Promise.all([started, ...filesOf.get(part).map(fetchFile)]);
  return __r.now(part);
};

/** Which files each part needs, by their place among the names; `rest` is the file that knows the other parts. */
globalThis.__files = (names, parts, rest) => {
  for (const part in parts)
    filesOf.set(
      Number(part),
      parts[part].map(at => names[at]),
    );
  restOfList ??= rest;
};

function fetchFile(name) {
  if (arrivals.has(name)) return arrivals.get(name);
  const arrival = new Promise((resolve, reject) => {
    const ask = losses => {
      const script = document.createElement('script');
      script.src = `${FOLDER}${name}.js`;
      script.onload = resolve;
      script.onerror = () => {
        if (losses < PAUSES.length) return setTimeout(ask, PAUSES[losses], losses + 1);
        arrivals.delete(name); // the next one who needs it asks again
        reject(new Error(`Loading module ${script.src} failed.`));
      };
      if (waiting && name !== restOfList) waiting.push(script);
      else document.head.append(script);
    };
    ask(0);
  });
  arrivals.set(name, arrival);
  return arrival;
}
