/**
 * Decides which code a browser loads when. Expo's bundler puts everything that two pages share into one file, which is
 * loaded at the start: with each new page the first screen would come later. Here the start loads what the start needs,
 * and every `import()` names its own files.
 */
const { createHash } = require('node:crypto');
const { minify_sync: shorten } = require('terser');

/** Runs while the rest of the start still arrives: it asks the servers for what the first screen shows. */
const BEGINNING = /src\/app\/beginLoading\.ts$/;
/** The frame of every page of the website. Nothing in it is ever loaded twice. */
const WEBSITE = /src\/app\/faces\/website\.ts$/;
/** The page and the words that most visits begin with load nothing that they do not use. */
const FIRST = [/src\/p2p\/offers\/landing\/MarketPage\.tsx$/, /src\/words\/[\w-]+\/index\.ts$/];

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
  const start = needs(modules.get(entry));
  const beginning = needs(find(BEGINNING));
  /** Each module that some `import()` names → all that it needs beside the start. */
  const parts = new Map();
  for (const module of modules.values())
    for (const path of module.later) {
      const part = modules.get(path);
      if (!start.has(part) && !parts.has(part)) parts.set(part, difference(needs(part), start));
    }

  const filesOf = new Map([...parts.keys()].map(part => [part, []]));
  const files = group(parts, find(WEBSITE)).map(({ name, members, users }) => {
    const isFirst = users.some(part => firstParts.includes(part));
    const source = isFirst ? packTightly(textsOf(members)) : textsOf(members);
    const file = makeFile(name, source, { isAsync: true, requires: [runtime.filename] });
    for (const part of users) filesOf.get(part).push(`/${file.filename}`);
    return file;
  });

  // A map of its own file names would change a file whenever another one changes: all of them stand in the runtime.
  const map = Object.fromEntries([...filesOf].map(([part, names]) => [part.id, names]));
  const first = makeFile('runtime', `${runtime.source}\nvar __codeFiles=${JSON.stringify(map)};`, {
    isAsync: false,
    requires: [],
  });
  const second = makeFile('beginning', packTightly(`${textsOf(beginning)}\n__r(${find(BEGINNING).id});`), {
    isAsync: false,
    requires: [first.filename],
  });
  const rest = textsOf(difference(start, beginning));
  const third = makeFile('start', packTightly(`__startArrived();\n${rest}\n__r(${modules.get(entry).id});`), {
    isAsync: false,
    requires: [second.filename],
  });
  for (const file of files) file.metadata.requires = [first.filename];
  return { artifacts: [...artifacts.filter(file => file.type !== 'js'), first, second, third, ...files], assets };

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
      filename: `_expo/static/js/web/${name}-${hash}.js`,
      originFilename: name,
      source,
      metadata: { modulePaths: [], paths: {}, ...metadata },
    };
  }

  function textsOf(members) {
    const ordered = [...members].sort((a, b) => a.id - b.id);
    return ordered.map(textOf).join('\n');
  }

  /** The module's text, whose `import()`s name the part that they open; what the start holds needs no file. */
  function textOf(module) {
    const opened = module.later.map(path => modules.get(path)).filter(part => parts.has(part));
    const paths = Object.fromEntries(opened.map(({ id }) => [id, String(id)]));
    return texts.get(module.id).replace(/"paths":\{[^{}]*\}\}\);$/, `"paths":${JSON.stringify(paths)}});`);
  }

  /** Divides what the parts need into files, each with the parts that use it. */
  function group(parts, website) {
    const frame = parts.get(website);
    const users = new Map();
    for (const [part, members] of parts)
      for (const member of members) users.set(member, [...(users.get(member) ?? []), part]);

    const shared = new Map();
    const own = new Map([...parts.keys()].map(part => [part, new Set()]));
    for (const [member, its] of users) {
      if (frame.has(member)) own.get(website).add(member);
      else if (its.length === 1) own.get(its[0]).add(member);
      else {
        const isPopular = its.length >= parts.size * POPULAR;
        const key = isPopular
          ? `popular ${firstParts.some(part => its.includes(part))}`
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
          ? [...parts.keys()].filter(one => [...parts.get(one)].some(member => frame.has(member)))
          : [part];
      if (members.size > 0) files.push({ name: part.name, members, users: its });
    }
    return files;
  }
};

/**
 * For what every first visit waits for. The bundler names the variables of each module by themselves; named together they
 * resemble each other, and the file comes smaller. The first line lets a browser compile everything while it arrives.
 */
const packTightly = source =>
  `//# allFunctionsCalledOnLoad\n${shorten(source, { compress: false, ecma: 2020, format: { ascii_only: true } }).code}`;

const difference = (all, without) => new Set([...all].filter(one => !without.has(one)));

/** The modules' texts by id, as the bundler wrote them: `__d(function…,<id>,<dependencies>);` */
function readModules(files) {
  const texts = new Map();
  for (const { source } of files)
    for (const part of source.split(/\n(?=__d\()/)) {
      const text = part.replace(/\s*(__r\(\d+\);\s*)?$/, '');
      const id = /\},(\d+),(?:\[[\d,]*\]|\{(?:"\d+":\d+,)*"paths":\{[^{}]*\}\})\);$/.exec(text)?.[1];
      if (id) texts.set(Number(id), text);
    }
  return texts;
}

function describe(path, module, idOf) {
  const found = [...module.dependencies.values()].filter(one => one.absolutePath);
  const pathsOf = isLater =>
    found.filter(one => Boolean(one.data.data.asyncType) === isLater).map(one => one.absolutePath);
  const [file, folder] = path.split(/[\\/]/).reverse();
  const name = file.startsWith('index.') ? folder : file.replace(/\..*/, '');
  return { id: idOf(path), name, now: pathsOf(false), later: pathsOf(true) };
}
