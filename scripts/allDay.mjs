/**
 * What a tab costs that stays open all day, as people see it who pay by the megabyte: unseen behind another one, on a round
 * through the pages, and with a chat of thousands of messages.
 */

const MINUTE = 60_000;

/** Each page as a link in the menus opens it: the app runs on. */
const ROUND = [
  '/btc/vn',
  '/home/vn',
  '/btc/vn/dashboard/wallets',
  '/swap/vn',
  '/btc/vn/dashboard/escrow/trades',
  '/btc/vn/dashboard/escrow/offers',
  '/home/vn/notifications',
  '/home/vn/settings',
];

const follow = (page, address) =>
  page.evaluate(to => {
    history.pushState(null, '', to);
    window.dispatchEvent(new PopStateEvent('popstate'));
  }, address);

/** What comes over the line from now on: the browser's own store costs nothing. */
async function listen(page) {
  const heard = { requests: [], messages: 0 };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  const stored = new Set();
  devtools.on('Network.requestServedFromCache', ({ requestId }) => stored.add(requestId));
  devtools.on('Network.responseReceived', ({ requestId, response }) => {
    if (!stored.has(requestId) && !response.fromDiskCache && response.url.startsWith('http'))
      heard.requests.push(response.url);
  });
  // A heartbeat is a single "2".
  devtools.on(
    'Network.webSocketFrameReceived',
    ({ response }) => (heard.messages += response.payloadData === '2' ? 0 : 1),
  );
  return heard;
}

async function openAs(browser, home, username, address) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  const heard = await listen(page);
  await page.goto(`${home}/sandbox/sign-in/${username}?to=${encodeURIComponent(address)}`);
  await page.waitForTimeout(5000);
  return { page, heard };
}

/** Messages beside heartbeats, and requests, that reach a tab in a minute in which nobody sees it. */
export async function measureUnseen(browser, home) {
  const { page, heard } = await openAs(browser, home, 'linh', '/swap/vn');
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { get: () => 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.waitForTimeout(25_000); // whoever only looks something up is back by then
  const before = { messages: heard.messages, requests: heard.requests.length };
  await page.waitForTimeout(MINUTE);
  await page.close();
  return { messages: heard.messages - before.messages, requests: heard.requests.length - before.requests };
}

/** Requests of a round through the pages, all of which were open before. */
export async function measureRound(browser, home) {
  const { page, heard } = await openAs(browser, home, 'linh', '/btc/vn');
  const walk = async () => {
    for (const address of ROUND) {
      await follow(page, address);
      await page.waitForTimeout(2500);
    }
  };
  await walk();
  const before = heard.requests.length;
  await walk();
  await page.close();
  return heard.requests.length - before;
}

/** How long the page stands still while a chat of 3,000 messages opens, in ms. */
export async function measureLongChat(browser, home) {
  const { page } = await openAs(browser, home, 'linh', '/home/vn/notifications');
  await page.route(/\/api\/v1\/messages/, async route => {
    const answer = await route.fetch();
    const { messages, ...rest } = await answer.json();
    const first = messages?.[0] ?? {
      user_id: 1,
      sender_name: 'minhanh',
      created_at_timestamp: 1767225600,
      content: '',
    };
    const many = Array.from({ length: 3000 }, (_, id) => ({ ...first, id: id + 1, content: `Message ${id + 1}` }));
    await route.fulfill({ response: answer, json: { ...rest, messages: many } });
  });
  await page.evaluate(() => {
    window.longest = 0;
    new PerformanceObserver(list => {
      for (const { duration } of list.getEntries()) window.longest = Math.max(window.longest, duration);
    }).observe({ entryTypes: ['longtask'] });
  });
  await follow(page, '/btc/vn/live-chat/minhanh');
  const isThere = await page
    .getByText('Message 3000', { exact: true })
    .waitFor({ timeout: 10_000 })
    .then(
      () => true,
      () => false,
    );
  await page.waitForTimeout(500);
  const longest = await page.evaluate(() => window.longest);
  await page.close();
  return isThere ? longest : undefined;
}
