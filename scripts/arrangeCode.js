/**
 * Decides which code a browser loads when. Expo's bundler puts everything that two pages share into one file, which is
 * loaded at the start: with each new page the first screen would come later. Here the start loads what the start needs,
 * and every `import()` names its own files.
 */
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { minify_sync: minify } = require('terser');
const { namesOf, readModules, shorten } = require('./moduleText');
const { shortNames, takenNames } = require('./ownNames');

const FOLDER = '_expo/static/js/web/';
/** The bundler's own way of loading code. `codeLoader.js` takes its place. */
const LOADER = /expo[\\/](src[\\/]async-require|internal)[\\/]/;

/** Runs while the rest of the start still arrives: it asks the servers for what the first screen shows. */
const BEGINNING = /src\/app\/beginLoading\.ts$/;
/** The frame of every page of the website. Nothing in it is ever loaded twice. */
const WEBSITE = /src\/app\/faces\/website\.ts$/;
/** What both faces begin with. */
const HOME = /src\/features\/home\/page\/index\.ts$/;
/** The page and the words that most visits begin with load nothing that they do not use. */
const FIRST = [
  /src\/features\/p2p\/offers\/landing\/MarketPage\.tsx$/,
  /src\/words\/(en|vi)\/(index|navigationPhone)\.ts$/,
];

/** The front door is opened as often: its files are known from the start, and nobody has to ask for their names first. */
const FRONT_DOOR = [HOME, /src\/words\/(en|vi)\/home\.tsx$/];

/** The words of all other languages weigh nothing for whoever reads none of them. */
const OTHER_LANGUAGE = /src\/words\/(?!(?:en|vi)\/)([\w-]+)\//;

/** What the website and the phone app are drawn in. */
const FACES = /src\/app\/faces\/(website|phone\.web)\.ts$/;

/** What this share of all pages needs stands in one file. */
const POPULAR = 0.2;
/** In characters: less than this is copied into each page that needs it rather than asked for by itself. */
const WORTH_A_REQUEST = 30_000;

module.exports = function arrangeCode({ artifacts, assets }, entry, graph, idOf) {
  const scripts = artifacts.filter(file => file.type === 'js');
  const runtime = scripts.find(file => file.metadata.requires.length === 0);
  const texts = readModules(scripts.filter(file => file !== runtime));
  const modules = new Map([...graph.dependencies].map(([path, module]) => [path, describe(path, module, idOf)]));
  const findAll = name => {
    const found = [...modules].filter(([path]) => name.test(path)).map(([, module]) => module);
    if (!found.length) throw new Error(`scripts/arrangeCode.js looks for a module ${name} that is no longer there.`);
    return found;
  };
  const find = name => findAll(name)[0];

  const firstParts = FIRST.flatMap(findAll);
  const earlyParts = [...firstParts, ...findAll(FACES)];
  const knownParts = [...earlyParts, ...FRONT_DOOR.flatMap(findAll)];
  const start = needs(modules.get(entry));
  const beginning = needs(find(BEGINNING));
  /** Each module that some `import()` names → all that it needs beside the start. */
  const parts = new Map();
  for (const module of modules.values())
    for (const path of module.later) {
      const part = modules.get(path);
      if (!start.has(part) && !parts.has(part)) parts.set(part, difference(needs(part), start));
    }

  const partIds = new Set([...parts.keys()].map(part => part.id));
  const wholes = findWholes();
  const taken = takenNames([...texts.values()]);
  const shortName = shortNames([...modules.values()].filter(isOurs).map(module => [...offeredBy(module)]));

  const filesOf = new Map([...parts.keys()].map(part => [part, []]));
  const files = group(parts, find(WEBSITE)).map(({ name, members, users }) => {
    const isEarly = users.some(part => knownParts.includes(part));
    const source = isEarly ? packTightly(textsOf(members)) : textsOf(members);
    const file = makeFile(name, source, { isAsync: true, requires: [] });
    for (const part of users) filesOf.get(part).push(file);
    return file;
  });

  // A module that named its files would change whenever one of them does: the names stand in lists. What the first screens
  // need is in the first file, which therefore does not grow with each new page. A language brings the list of its own.
  const laterParts = [...parts.keys()].filter(part => !knownParts.includes(part));
  const languages = laterParts.filter(part => part.name === languageOf(part));
  const ofLanguages = languages.map(language => {
    const areas = laterParts.filter(part => part !== language && languageOf(part) === language.name);
    const own = makeList(areas);
    filesOf.get(language).push(own);
    return own;
  });
  const list = makeList(laterParts.filter(part => !languageOf(part) || languages.includes(part)));
  const loader = readFileSync(require.resolve('./codeLoader'), 'utf8');
  const first = makeFile(
    'runtime',
    packTightly(`(()=>{${loader}})();__files(${listFiles(knownParts)},"${nameOf(list)}");`),
    { isAsync: false, requires: [] },
  );
  const second = makeFile('beginning', packTightly(`${textsOf(beginning)}\n__r(${find(BEGINNING).id});`), {
    isAsync: false,
    requires: [first.filename],
  });
  const rest = textsOf(difference(start, beginning));
  const third = makeFile('start', packTightly(`__startArrived();\n${rest}\n__r(${modules.get(entry).id});`), {
    isAsync: false,
    requires: [second.filename],
  });
  const others = [list, ...ofLanguages, ...files];
  for (const file of others) file.metadata.requires = [first.filename];
  return { artifacts: [...artifacts.filter(file => file.type !== 'js'), first, second, third, ...others], assets };

  function makeList(some) {
    return makeFile('files', `__files(${listFiles(some)});`, { isAsync: true, requires: [] });
  }

  /** The names of all files that the parts need, and for each part the places of its own among them. */
  function listFiles(some) {
    const names = [...new Set(some.flatMap(part => filesOf.get(part)))];
    const places = some.map(part => [part.id, filesOf.get(part).map(file => names.indexOf(file))]);
    return `${JSON.stringify(names.map(nameOf))},${JSON.stringify(Object.fromEntries(places))}`;
  }

  function needs(module, found = new Set()) {
    if (found.has(module)) return found;
    found.add(module);
    for (const path of module.now) needs(modules.get(path), found);
    return found;
  }

  function makeFile(name, source, metadata) {
    const hash = createHash('sha1').update(source).digest('hex').slice(0, 8);
    return {
      type: 'js',
      filename: `${FOLDER}${name}-${hash}.js`,
      originFilename: name,
      source,
      metadata: { modulePaths: [], paths: {}, ...metadata },
    };
  }

  /** Neighbours in the source resemble each other, and then a file is sent in fewer bytes. */
  function textsOf(members) {
    const ordered = [...members].sort((a, b) => (a.path < b.path ? -1 : 1));
    return ordered.map(textOf).join('\n');
  }

  function textOf(module) {
    const namesFor = name => {
      if (name === 'default' || !isOurs(module)) return [name];
      const short = taken.has(name) ? [shortName(name)] : [];
      return wholes.has(module) ? [name, ...short] : short;
    };
    return shorten(texts.get(module.id), { isPart: id => partIds.has(id), namesFor, shortName });
  }

  /** All names of a module, with those that it passes on by `export *`. */
  function offeredBy(module, names = new Set(), seen = new Set()) {
    if (seen.has(module)) return names;
    seen.add(module);
    for (const name of namesOf(texts.get(module.id))) names.add(name);
    if (passesOn(module)) for (const path of module.now) offeredBy(modules.get(path), names, seen);
    return names;
  }

  function passesOn({ id }) {
    return /Object\.keys\(/.test(texts.get(id));
  }

  /** What is taken as a whole, by `import()` or `import *`, keeps its names, and so does what it passes on by `export *`. */
  function findWholes() {
    const found = new Set();
    const add = path => {
      const module = modules.get(path);
      if (found.has(module)) return;
      found.add(module);
      if (passesOn(module)) module.now.forEach(add);
    };
    for (const module of modules.values()) {
      module.later.forEach(add);
      if (isOurs(module) && /__esModule\)return/.test(texts.get(module.id))) module.now.forEach(add);
    }
    return found;
  }

  /** Divides what the parts need into files, each with the parts that use it. */
  function group(parts, website) {
    const frame = parts.get(website);
    const home = parts.get(find(HOME));
    const faces = findAll(FACES).map(face => parts.get(face));
    const users = new Map();
    for (const [part, members] of parts)
      for (const member of members) users.set(member, [...(users.get(member) ?? []), part]);

    const pages = new Set([...parts.keys()].filter(part => !languageOf(part)));
    const inBoth = [];
    const shared = new Map([['popular in both faces', inBoth]]);
    const own = new Map([...parts.keys()].map(part => [part, new Set()]));
    for (const [member, its] of users) {
      // The phone would fetch the whole frame for the little that its home page shares with it.
      if (faces.every(face => face.has(member)) || (frame.has(member) && home.has(member))) inBoth.push(member);
      else if (frame.has(member)) own.get(website).add(member);
      else if (its.length === 1) own.get(its[0]).add(member);
      else {
        const isPopular = its.filter(part => pages.has(part)).length >= pages.size * POPULAR;
        const key = isPopular
          ? `popular ${[firstParts, earlyParts].map(some => some.some(part => its.includes(part)))}`
          : its.map(part => part.id).join();
        shared.set(key, [...(shared.get(key) ?? []), member]);
      }
    }

    const files = [];
    for (const [key, members] of shared) {
      const its = [...new Set(members.flatMap(member => users.get(member)))];
      const size = members.reduce((sum, { id }) => sum + texts.get(id).length, 0);
      if (key.startsWith('popular') || size >= WORTH_A_REQUEST) files.push({ name: 'shared', members, users: its });
      else for (const part of its) for (const member of members) own.get(part).add(member);
    }
    for (const [part, members] of own) {
      const its =
        part === website
          ? [...parts.keys()].filter(one => [...parts.get(one)].some(member => members.has(member)))
          : [part];
      if (members.size > 0) files.push({ name: part.name, members, users: its });
    }
    return files;
  }
};

/**
 * For what every first visit waits for. The bundler names the variables of each module by themselves; named together they
 * resemble each other, and the file comes smaller. What is no longer offered to anybody goes. The first line lets a browser
 * compile everything while it arrives. Functions without a `this` are written as arrows: none of them is a class.
 */
const packTightly = source => {
  const licences = new Set();
  /** The parts of one package bring the same licence, each with the name of its file. */
  const isNew = (_, { value }) => {
    const text = value.replace(/[\w.-]+\.js/g, '');
    return /@license/.test(value) && !licences.has(text) && Boolean(licences.add(text));
  };
  const { code } = minify(source, {
    ecma: 2020,
    compress: { unsafe_arrows: true, passes: 2 },
    format: { comments: isNew },
  });
  return `//# allFunctionsCalledOnLoad\n${code}`;
};

/** What stands in for a part of a package is asked for by the package's names. */
const isOurs = ({ path }) => !/[\\/](node_modules|platform[\\/]light)[\\/]/.test(path);

const languageOf = ({ path }) => OTHER_LANGUAGE.exec(path)?.[1];

const nameOf = file => file.filename.slice(FOLDER.length, -'.js'.length);

const difference = (all, without) => new Set([...all].filter(one => !without.has(one)));

function describe(path, module, idOf) {
  const found = [...module.dependencies.values()].filter(one => one.absolutePath && !LOADER.test(one.absolutePath));
  const pathsOf = isLater =>
    found.filter(one => Boolean(one.data.data.asyncType) === isLater).map(one => one.absolutePath);
  const [file, folder] = path.split(/[\\/]/).reverse();
  const name = file.startsWith('index.') ? folder : file.replace(/\..*/, '');
  return { path, id: idOf(path), name, now: pathsOf(false), later: pathsOf(true) };
}
