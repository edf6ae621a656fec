/**
 * The screens that a first visit waits for, as people wait who pay for every megabyte: over a slow line, with nothing kept
 * from before. `npm test` holds the weights, `npm run measure` the times too.
 */

/** The server has drawn figures already; the app's own take their place. */
const own = testID => `:root:not(:has(#figures)) [data-testid="${testID}"]`;
export const firstOffer = { address: '/btc/vn', selector: own('offer-price'), kilobytes: 190 };
export const firstPrice = { address: '/', selector: own('coin-price'), kilobytes: 190 };
export const homeScreen = { address: '/phone', selector: '[role="tablist"]', kilobytes: 290 };

/** Runs in the page from its first moment: notes when the wanted piece is there, and how much code had arrived by then. */
function watchFor(selector) {
  // Beside developer tools, as here, each exception takes the browser long: it looks up the lines that led there.
  delete Error.stackTraceLimit;
  const observer = new MutationObserver(() => {
    const box = document.querySelector(selector)?.getBoundingClientRect();
    if (!box?.height) return;
    observer.disconnect();
    const files = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const weight = files.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
    const tell = () => console.debug(`seen ${JSON.stringify({ weight, time: performance.now(), box })}`);
    requestAnimationFrame(() => setTimeout(tell));
  });
  observer.observe(document, { attributes: true, childList: true, subtree: true });
}

/** A cheap phone that opens its first page, and what the page tells by itself under a name. */
async function slowPhone(browser, { processor = 1, packing = 'gzip' } = {}) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const devtools = await page.context().newCDPSession(page);
  await page.setExtraHTTPHeaders({ 'accept-encoding': packing });
  await devtools.send('Network.enable');
  const line = { latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
  await devtools.send('Network.emulateNetworkConditions', { offline: false, ...line });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: processor });
  // To be asked, the page would need Playwright's own code, and on a slow phone the app waits for that.
  const told = name =>
    page.waitForEvent('console', { predicate: message => message.text().startsWith(`${name} `), timeout: 20_000 }).then(
      message => JSON.parse(message.text().slice(name.length + 1)),
      () => undefined,
    );
  return { page, devtools, told };
}

/** Opens an address; gives the time until the piece was painted and the bytes of code before it, or nothing if it never came. */
export async function openSlowly(browser, url, selector, phone) {
  const { page, told } = await slowPhone(browser, phone);
  await page.addInitScript(watchFor, selector);
  const telling = told('seen');
  await page.goto(url, { waitUntil: 'commit' });
  const seen = await telling;
  await page.context().close();
  return seen;
}

/** Tells when a press has changed the address, and the reader sees that it has. */
function watchAddress() {
  const { href } = location;
  const look = () => {
    if (location.href === href) requestAnimationFrame(look);
    else setTimeout(() => console.debug(`taken ${performance.now()}`));
  };
  requestAnimationFrame(look);
}

/**
 * Presses a piece as soon as it is seen. Gives the time until the press was taken; nothing unless the page that it asks
 * for then opens, without being loaded anew.
 */
export async function pressSlowly(browser, url, selector, opened, phone) {
  const { page, devtools, told } = await slowPhone(browser, phone);
  let loads = 0;
  page.on('request', request => {
    if (request.isNavigationRequest()) loads += 1;
  });
  await page.addInitScript(watchFor, selector);
  await page.addInitScript(watchAddress);
  const [seen, taken] = [told('seen'), told('taken')];
  await page.goto(url, { waitUntil: 'commit' });
  const { box } = (await seen) ?? {};
  if (box) {
    const finger = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }
  const time = await taken;
  const isOpen = await page.waitForSelector(opened, { timeout: 20_000 }).then(
    () => true,
    () => false,
  );
  await page.context().close();
  return isOpen && loads === 1 ? time : undefined;
}
