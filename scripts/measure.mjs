/**
 * `npm run measure` opens both faces as people do who pay for every megabyte: on a slow phone, over a slow line, for
 * the first time. Prints what arrived, how long it took, and what we allow ourselves.
 */
import { createRequire } from 'node:module';
import { measureLongChat, measureRound, measureUnseen } from './allDay.mjs';
import { findChromium } from './chromium.js';
import { firstOffer, firstPrice, homeScreen, openSlowly, pressSlowly } from './firstScreens.mjs';
import { at, buildPages, fail, installPackages, PlainError } from './ground.mjs';
import { packPages } from './packPages.mjs';
import { measureQuotes } from './quotes.mjs';
import { timeSwapAmounts } from './swapAmount.mjs';
import { measureVisitors } from './visitors.mjs';

const RUNS = 5;
/** A cheap phone needs this many times as long as this machine. */
const SLOWER = 4;
/** Websites are sent as browsers like them best, which they say over a safe line only. */
const PHONE = { processor: SLOWER, packing: 'br, gzip' };

// The server's drawing of them, or the app's own.
const seenOffer = { address: '/btc/vn', selector: '#figures .price, [data-testid="offer-price"]' };
const seenPrice = { address: '/', selector: '#figures .coin .price, [data-testid="coin-price"]' };
const longList = 1000;

const median = values => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** The weight and the median time until a piece is on screen, or nothing when it never came. */
async function measureOpening(browser, home, { address, selector }) {
  // The first visit is the sandbox's own warm-up. `npm test` holds the same weight.
  const { weight } = (await openSlowly(browser, home + address, selector)) ?? {};
  const times = [];
  for (let run = 0; run < RUNS; run += 1) {
    const seen = await openSlowly(browser, home + address, selector, PHONE);
    if (!seen) return {};
    times.push(seen.time);
  }
  return { weight, time: median(times) };
}

/** The median time until a press on the first offer counts, made as soon as it is seen. */
async function measurePress(browser, home) {
  const times = [];
  for (let run = 0; run < RUNS; run += 1) {
    const { address, selector } = seenOffer;
    const time = await pressSlowly(browser, home + address, selector, '[data-testid="root.offerDetails"]', PHONE);
    if (time === undefined) return undefined;
    times.push(time);
  }
  return median(times);
}

/** Fills the list with copies of the sandbox's offers, flicks through it and gives the longest frame. */
async function measureScrolling(browser, home) {
  const longest = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
    const page = await context.newPage();
    await page.route(/\/api\/v1\/offers(\?|$)/, async route => {
      const answer = await route.fetch();
      const { offers, meta } = await answer.json();
      const many = Array.from({ length: longList }, (_, i) => ({ ...offers[i % offers.length], id: i + 1 }));
      await route.fulfill({ response: answer, json: { offers: offers.length ? many : offers, meta } });
    });
    await page.goto(home + firstOffer.address);
    const isThere = await page.waitForSelector(firstOffer.selector, { timeout: 10_000 }).catch(() => null);
    if (!isThere) return undefined;
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    await page.waitForTimeout(1000);
    const frames = page.evaluate(async () => {
      const times = [];
      const end = performance.now() + 4000;
      for (let last = performance.now(); last < end; ) {
        const now = await new Promise(requestAnimationFrame);
        times.push(now - last);
        last = now;
      }
      return times.slice(1);
    });
    await devtools.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -20_000, speed: 6000 });
    longest.push(Math.max(...(await frames)));
    await context.close();
  }
  return median(longest);
}

const kilobytes = { show: value => `${Math.round(value / 1000)} KB`, unit: 1000 };
const seconds = { show: value => `${(value / 1000).toFixed(1)} s`, unit: 1000 };
const count = { show: value => String(value), unit: 1 };
const milliseconds = { show: value => `${Math.round(value)} ms`, unit: 1 };
const fineMilliseconds = { show: value => `${value.toFixed(1)} ms`, unit: 1 };

function line(name, value, allowed, { show, unit }) {
  const result = value === undefined ? 'not there yet' : show(value);
  const mark = Math.round(value) > allowed * unit ? '  too much' : ''; // three frames of a 60 Hz screen take 50.1 ms
  console.log(`${name.padEnd(58)}${result.padStart(14)}${show(allowed * unit).padStart(10)}${mark}`);
}

try {
  await installPackages();
  await buildPages();
  const pages = at('.build/packed');
  await packPages(pages);
  const program = findChromium();
  if (!program) throw new PlainError('Measuring needs Chromium. Install it, or set CHROMIUM_PATH to the program.');

  await import('tsx');
  const load = createRequire(import.meta.url);
  const quote = measureQuotes(load);
  const { openExchange } = load('../sandbox/exchange.ts');
  const exchange = { port: 0, seed: 1, start: Date.now(), env: 'development', pages };
  const { port, close } = await openExchange(exchange);
  const home = `http://localhost:${port}`;
  const { chromium } = await import('@playwright/test');
  const browser = await chromium.launch({ executablePath: program });
  const seen = await measureOpening(browser, home, seenOffer);
  const website = await measureOpening(browser, home, firstOffer);
  const press = await measurePress(browser, home);
  const seenFront = await measureOpening(browser, home, seenPrice);
  const front = await measureOpening(browser, home, firstPrice);
  const phone = await measureOpening(browser, home, homeScreen);
  const frame = await measureScrolling(browser, home);
  const unseen = await measureUnseen(browser, home);
  const round = await measureRound(browser, home);
  const chat = await measureLongChat(browser, home);
  const amounts = await timeSwapAmounts(browser, home, SLOWER);
  const visitors = await measureVisitors(home);
  console.log(`\n${''.padEnd(58)}${'measured'.padStart(14)}${'at most'.padStart(10)}`);
  line("website: JavaScript until the app's own offers (gzip)", website.weight, firstOffer.kilobytes, kilobytes);
  line('website: time until the first offer is seen', seen.time, 0.7, seconds);
  line('website: time until a press on it is taken', press, 1.7, seconds);
  line("website: time until the app's own offers stand there", website.time, 1.5, seconds);
  line("website: JavaScript until the app's own prices (gzip)", front.weight, firstPrice.kilobytes, kilobytes);
  line('website: time until the first coin price is seen', seenFront.time, 1.7, seconds);
  line("website: time until the app's own prices stand there", front.time, 1.5, seconds);
  line('phone app: JavaScript until the home screen (gzip)', phone.weight, homeScreen.kilobytes, kilobytes);
  line(`a list of ${longList} offers, scrolled: the longest frame`, frame, 33, milliseconds);
  line('a swap quote: 200 pools, 60 order books, three hops', quote, 4, fineMilliseconds);
  line('a typed swap: painted so long after the pause of 200 ms', median(amounts), 50, milliseconds);
  line('a tab that nobody sees: messages in a minute', unseen.messages, 5, count);
  line('a tab that nobody sees: requests in a minute', unseen.requests, 5, count);
  line('a round through 8 known pages: requests', round, 35, count);
  line('a chat of 3,000 messages opens: the longest stop', chat, 200, milliseconds);
  line('a thousand visitors of the front page: work for one core', visitors, 1000, milliseconds);
  await browser.close();
  await close();
} catch (error) {
  fail(error);
}
