/**
 * The modules as the bundler writes them, `__d(function…,<id>,<dependencies>);`, and as we do. The bundler gives every
 * module numbers for its imports, a list of what they mean, and a long line for each export; over hundreds of small
 * modules that is a good part of what a first visit waits for.
 */

const { nameShortly } = require('./ownNames');

/** What a module is given: the global object, `require`, two that we use ourselves, module, exports, dependencies. */
const HEAD = /^__d\(function\(_?g\d*,(_?r\d*),_?i\d*,(_?a\d*),_?m\d*,(_?e\d*),(_?d\d*)\)\{/;
const TAIL = /\},(\d+),(\[[\d,]*\]|\{(?:"\d+":\d+,)*"paths":\{[^{}]*\}\})\);$/;

/** The modules' texts by id. */
exports.readModules = files => {
  const texts = new Map();
  for (const { source } of files)
    for (const part of source.split(/\n(?=__d\()/)) {
      const text = part.replace(/\s*(__r\(\d+\);\s*)?$/, '');
      const id = TAIL.exec(text)?.[1];
      if (id) texts.set(Number(id), text);
    }
  return texts;
};

/** What a module of ours offers to others, as the bundler writes it. */
const offeredBy = exports => {
  const property = (name, value) => `Object\\.defineProperty\\(${exports},${name},\\{${value}\\}\\)`;
  const getter = property('"([^"]+)"', 'enumerable:!0,get:function\\(\\)\\{return ([\\w$.]+)\\}');
  return {
    getter: new RegExp(getter, 'g'),
    getters: new RegExp(`(?:${property(`['"]__esModule['"]`, 'value:!0')}|${getter})(?:,${getter})*`, 'g'),
    assigned: new RegExp(`(?<![\\w$.])${exports}\\.([\\w$]+)=(?!=)`, 'g'),
  };
};

exports.namesOf = text => {
  const { getter, assigned } = offeredBy(HEAD.exec(text)?.[3]);
  return [getter, assigned].flatMap(one => [...text.matchAll(one)].map(([, name]) => name));
};

/**
 * The module for `codeLoader.js`. `isPart` says which modules an `import()` has to fetch, `namesFor` under which names
 * something is offered, if at all, `shortName` how others ask for it.
 */
exports.shorten = (text, { isPart, namesFor, shortName }) => {
  const head = HEAD.exec(text);
  if (!head) return text; // a few very large modules have other names, and hardly an import

  const [tail, id, list] = TAIL.exec(text);
  const dependencies = JSON.parse(list);
  const [require, offer, exports, numbers] = head.slice(1);
  const number = `(?<![\\w$.])${numbers}\\[(\\d+)\\]`;
  const { getter, getters, assigned } = offeredBy(exports);

  const short = text
    .slice(0, -tail.length)
    .replace(new RegExp(`${require}\\(${number}\\)\\(${number},${numbers}\\.paths[^)]*\\)`, 'g'), (_, _loader, at) => {
      const module = dependencies[at];
      return `${require}.${isPart(module) ? 'later' : 'now'}(${module})`;
    })
    .replace(new RegExp(number, 'g'), (_, at) => dependencies[at])
    .replace(
      assigned,
      (_, name) =>
        namesFor(name)
          .map(one => `${exports}.${one}=`)
          .join('') || 'void ',
    )
    .replace(getters, all => {
      const offered = [...all.matchAll(getter)].flatMap(([, name, value]) =>
        namesFor(name).map(one => `"${one}":()=>${value}`),
      );
      return `${offer}(${exports},{${offered}})`;
    });
  return `${nameShortly(short, shortName)}},${id});`;
};
