/**
 * The screens that a first visit waits for, as people wait who pay for every megabyte: over a slow line, with nothing kept
 * from before. `npm test` holds the weights, `npm run measure` the times too.
 */

export const firstOffer = {
  address: '/btc/vn',
  // The server has drawn offers already. The app's own take their place and can be pressed.
  selector: ':root:not(:has(#market)) [data-testid="offer-price"]',
  kilobytes: 190,
};
export const firstPrice = { address: '/', selector: '[data-testid="coin-price"]', kilobytes: 190 };
export const homeScreen = { address: '/phone', selector: '[role="tablist"]', kilobytes: 290 };

/** Runs in the page from its first moment: notes when the wanted piece is there, and how much code had arrived by then. */
function watchFor(selector) {
  // Beside developer tools, as here, each exception takes the browser long: it looks up the lines that led there.
  delete Error.stackTraceLimit;
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)?.getBoundingClientRect().height) return;
    observer.disconnect();
    const files = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const weight = files.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
    const tell = () => console.debug(`seen ${JSON.stringify({ weight, time: performance.now() })}`);
    requestAnimationFrame(() => setTimeout(tell));
  });
  observer.observe(document, { attributes: true, childList: true, subtree: true });
}

/** Opens an address; gives the time until the piece was painted and the bytes of code before it, or nothing if it never came. */
export async function openSlowly(browser, url, selector, processor = 1) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const devtools = await page.context().newCDPSession(page);
  await page.setExtraHTTPHeaders({ 'accept-encoding': 'gzip' });
  await devtools.send('Network.enable');
  const line = { latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
  await devtools.send('Network.emulateNetworkConditions', { offline: false, ...line });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: processor });

  await page.addInitScript(watchFor, selector);
  // The page tells by itself: to be asked it would need Playwright's own code, and on a slow phone the app waits for that.
  const told = page
    .waitForEvent('console', { predicate: message => message.text().startsWith('seen '), timeout: 20_000 })
    .catch(() => null);
  await page.goto(url, { waitUntil: 'commit' });
  const seen = await told;
  await page.context().close();
  return seen ? JSON.parse(seen.text().slice('seen '.length)) : undefined;
}
