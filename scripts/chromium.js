/** Finds the browser that tests and measurements drive: CHROMIUM_PATH, else what is installed on this machine. */
const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome.exe', 'msedge.exe'];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

const find = programs => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return programs.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync);
};

/** @returns {string | undefined} */
exports.findChromium = () => process.env.CHROMIUM_PATH || find(names) || elsewhere.find(existsSync);

/** The same browser without windows, as Debian packs it: pages behave alike there, with nearly half of the work. */
exports.WINDOWLESS = 'chromium-headless-shell';

/** @returns {string | undefined} */
exports.findTestBrowser = () => process.env.CHROMIUM_PATH || find([exports.WINDOWLESS]) || exports.findChromium();
