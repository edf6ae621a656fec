/** Short names for what our modules take from each other. `markOwnNames.js` has marked them. */
const { createHash } = require('node:crypto');
const { MARK } = require('./markOwnNames');

const marked = new RegExp(`([\\w$]+)\\${MARK}(?![\\w$])`, 'g');

/** What anybody asks for. */
exports.takenNames = sources =>
  new Set(sources.flatMap(source => [...source.matchAll(marked)].map(([, name]) => name)));

exports.nameShortly = (source, shortName) => source.replace(marked, (_, name) => shortName(name));

/** The code with the names as they were, and every character in its place. */
exports.nameFully = source => source.replace(marked, (_, name) => name.padEnd(name.length + MARK.length));

/**
 * Gives each name two letters: the same in every build, so that a file changes only with its content. Where two names of one
 * module would be the same, one gets a third letter.
 */
exports.shortNames = modules => {
  const long = new Set();
  for (const names of modules) {
    const taken = new Set(names);
    for (const name of names) {
      const short = lettersOf(name, 2);
      if (taken.has(short)) long.add(name);
      taken.add(short);
    }
  }
  return name => lettersOf(name, long.has(name) ? 3 : 2);
};

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789_$';
const lettersOf = (name, count) => {
  const [first, ...others] = createHash('sha1').update(name).digest().subarray(0, count);
  return LETTERS[first % 52] + others.map(byte => LETTERS[byte % 64]).join('');
};
