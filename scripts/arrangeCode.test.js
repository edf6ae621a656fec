/**
 * Runs `arrangeCode` on a tiny website and then executes the files it returns, to check both what
 * the modules do and which files get fetched. `bundle` writes the modules in the bundler's format
 * and returns the arranged files. `open` runs those that are not async in a separate context and
 * records the name of each later fetch. Every test builds its own bundle and page, so counters and
 * loaded modules do not carry over.
 */
const { createContext, runInContext } = require('node:vm');
const arrangeCode = require('./arrangeCode');

/**
 * These follow the two faces in the list of `beginLoading.ts`, so `later(2)` is English and
 * `later(3)` Thai. English is among the parts known from the start, while Thai gets a list of its
 * own.
 */
const languages = ['src/words/en/index.ts', 'src/words/th/index.ts'];
/**
 * A small website as the bundler hands it over. Each module: what it imports, what it fetches later, and its text, in which
 * `r(d[0])` is the first import and `later(0)` fetches the first of the others.
 */
const website = {
  'src/index.web.ts': {
    now: ['src/app/beginLoading.ts'],
    later: ['src/room/page.ts'],
    text: 'g.openRoom=()=>later(0)',
  },
  'src/app/beginLoading.ts': {
    later: ['website.ts', 'phone.web.ts'].map(name => `src/app/faces/${name}`).concat(languages),
    text: 'g.openFace=()=>later(0);g.openPhone=()=>later(1);g.speakThai=()=>later(3)',
  },
  'src/app/faces/website.ts': {
    now: ['src/count.ts', 'src/link.ts'],
    later: ['src/features/p2p/offers/landing/MarketPage.tsx'],
    text: 'r(d[1]);var n=r(d[0]);e.face=function(){n.add$own();return n.count$own}',
  },
  'src/app/faces/phone.web.ts': {
    now: ['src/count.ts'],
    later: ['src/features/home/page/index.ts'],
    text: 'var n=r(d[0]);e.face=()=>n.count$own;e.openHome=()=>later(0)',
  },
  'src/features/home/page/index.ts': { now: ['src/link.ts'], text: 'var n=r(d[0]);e.home=()=>n.link$own' },
  'src/link.ts': { text: `${offers('link', 'l')};const l='link'` },
  'src/features/p2p/offers/landing/MarketPage.tsx': { text: '' },
  'src/words/en/index.ts': { later: ['src/words/en/home.tsx'], text: '' },
  'src/words/en/home.tsx': { text: '' },
  'src/words/th/index.ts': { later: ['src/words/th/swap.ts'], text: 'e.swap=()=>later(0)' },
  'src/words/th/swap.ts': { text: "e.swap='แลก'" },
  'src/count.ts': { text: `${offers('count', 'c')},e.add=function(){c++},e.unused=function(){};let c=0` },
  'src/room/page.ts': {
    now: ['src/room/index.ts'],
    text: 'var n=r(d[0]);e.page=()=>[n.getTradeTdsDeduction$own,n.isTradeFiatTokenCurrency$own]',
  },
  'src/room/index.ts': { now: ['src/room/tds.ts', 'src/room/money.ts'], text: `${passesOn(0)};${passesOn(1)}` },
  // These two names begin with the same letters when they are written shortly.
  'src/room/tds.ts': { text: `${offers('getTradeTdsDeduction', 'p')};const p='deduction'` },
  'src/room/money.ts': { text: `${offers('isTradeFiatTokenCurrency', 'p')};const p='currency'` },
};
/**
 * A module's place here is its id, in the texts as well as in `idOf`. `arrangeCode` throws if a
 * page it looks for by path is absent, which is why the website holds some modules with no text.
 */
const paths = Object.keys(website);
/**
 * Every module depends on this, as in a real bundle. It has no entry in the graph, so
 * `arrangeCode` has to leave it out by its path.
 */
const loader = 'node_modules/expo/internal/async-require-module.js';

/**
 * A getter runs when the name is read, so it may stand before the variable it returns, and it
 * shows later changes to that variable.
 */
function offers(name, value) {
  return `Object.defineProperty(e,"${name}",{enumerable:!0,get:function(){return ${value}}})`;
}
/**
 * `arrangeCode` recognises an `export *` by the `Object.keys(` in this text. Names that the module
 * already has are skipped, so of two equal names the first one wins.
 */
function passesOn(at) {
  const define = "'default'===k||Object.prototype.hasOwnProperty.call(e,k)||Object.defineProperty(e,k,";
  return `var n${at}=r(d[${at}]);Object.keys(n${at}).forEach(function(k){${define}{enumerable:!0,get:function(){return n${at}[k]}})})`;
}

function bundle() {
  const texts = paths.map((path, id) => {
    const { now = [], later = [], text } = website[path];
    const numbers = [...now, ...later].map(one => paths.indexOf(one));
    // Imports come first in `d`, then what is fetched later, then the loader. The website's face
    // has two imports and one later page: its `later(0)` becomes `r(d[3])(d[2],d.paths)`.
    const body = text.replace(
      /later\((\d)\)/g,
      (_, at) => `r(d[${numbers.length}])(d[${now.length + Number(at)}],d.paths)`,
    );
    // The 99 fills the loader's place and is no module's id.
    const list = JSON.stringify(Object.assign({}, [...numbers, 99], { paths: {} }));
    return `__d(function(g,r,i,a,m,e,d){"use strict";Object.defineProperty(e,'__esModule',{value:!0});${body}},${id},${list});`;
  });
  const file = (source, requires) => ({ type: 'js', source, metadata: { requires } });
  const dependency = (path, asyncType) => [path, { absolutePath: `/${path}`, data: { data: { asyncType } } }];
  const dependencies = paths.map(path => {
    const { now = [], later = [] } = website[path];
    const all = [...now.map(one => dependency(one, null)), ...later.map(one => dependency(one, 'async'))];
    return [`/${path}`, { dependencies: new Map([...all, dependency(loader, null)]) }];
  });
  // The script that requires nothing is taken for the bundler's runtime and replaced; the other
  // one holds all modules and therefore needs a requirement.
  return arrangeCode(
    { artifacts: [file('', []), file(texts.join('\n'), ['runtime'])], assets: [] },
    '/src/index.web.ts',
    { dependencies: new Map(dependencies) },
    path => paths.indexOf(path.slice(1)),
  ).artifacts;
}

/** A browser that runs the files which the page names, and fetches the others when they are asked for. */
function open(files, lost = []) {
  // Holds names without their hash, so two different lists both appear as 'files'.
  const fetched = [];
  const document = {
    addEventListener: (_, listener) => listener(),
    createElement: () => ({}),
    head: {
      append(script) {
        const file = files.find(({ filename }) => `/${filename}` === script.src);
        fetched.push(file.originFilename);
        // Losses are used up in order: a file fails only while its name is first in `lost`, and
        // each failure removes one entry.
        if (lost[0] === file.originFilename) return void (lost.shift() && script.onerror());
        runInContext(file.source, page);
        script.onload();
      },
    },
  };
  // Waiting times are cut to zero, so that repeated attempts do not slow the tests.
  const page = createContext({ document, setTimeout: (work, _, ...values) => void setTimeout(work, 0, ...values) });
  for (const { source } of files.filter(({ metadata }) => !metadata.isAsync)) runInContext(source, page);
  return { page, fetched };
}

test('a page fetches its own files, and finds under every name what the module offers', async () => {
  const { page, fetched } = open(bundle());
  const { face } = await page.openFace();
  expect([face(), face()]).toEqual([1, 2]); // a value is read when it is used
  expect(fetched).toEqual(['shared', 'website']); // what the phone app needs too stands apart

  // Both names pass through an `export *`. If they were shortened to the same name, the second
  // would be skipped and both would read 'deduction'.
  const room = await page.openRoom();
  expect(room.page()).toEqual(['deduction', 'currency']);
  // The first file names only what first screens need.
  expect(fetched.slice(2)).toEqual(['files', 'page']);
});

test("what the website's frame shares with the home page is there for the phone app without that frame", async () => {
  const { page, fetched } = open(bundle());
  const { openHome } = await page.openPhone();
  // `link.ts` is needed by the website's frame and the home page but not by the phone's face. It
  // has to be in the shared file, or the home page would pull in the website's.
  expect((await openHome()).home()).toBe('link');
  expect(fetched).not.toContain('website');
});

test('a file that gets lost on the way is asked for again before anybody hears of it; later ones ask anew', async () => {
  // The first call meets four of these losses: one list, then three times the page, after which it
  // gives up. The last loss hits the second call, which gets through on its next attempt.
  const { page, fetched } = open(bundle(), ['files', 'page', 'page', 'page', 'page']);
  await expect(page.openRoom()).rejects.toThrow('Loading module');
  expect(fetched).toEqual(['files', 'files', 'page', 'page', 'page']);
  expect((await page.openRoom()).page()).toHaveLength(2);
});

test('a further language brings the names of its own files, and nobody else loads them', async () => {
  const files = bundle();
  const { page, fetched } = open(files);
  const thai = await page.speakThai();
  expect(await thai.swap()).toMatchObject({ swap: 'แลก' });
  // The first 'files' is the general list, which names the Thai file; the second comes along with
  // Thai and names `swap`.
  expect(fetched).toEqual(['files', 'th', 'files', 'swap']);
  // Looks for the name with its eight-character hash, as lists write it. A single match means that
  // neither the general list nor the first file mentions `swap`.
  const naming = files.filter(({ source }) => /swap-\w{8}/.test(source));
  expect(naming.map(({ originFilename }) => originFilename)).toEqual(['files']);
});
