/** What we wait after the last key before a swap is worked out. */
const PAUSE = 200;
const KEYS = ['1', '2', '3', '4', '5'];

/**
 * Types amounts into the swap form on a slow phone, while the market moves. Gives how long after the pause the amount that
 * they bring is painted, each time.
 */
export async function timeSwapAmounts(browser, home, slower) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const page = await context.newPage();
  await page.goto(`${home}/swap/vn/btc_usdt`);
  const source = page.getByTestId('sourceAmount');
  if (
    !(await source.waitFor({ timeout: 10_000 }).then(
      () => true,
      () => false,
    ))
  )
    return [];
  await source.fill('0.1');
  await page.waitForFunction(() => document.getElementById('destinationAmount').value !== '');
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const times = [];
  for (const key of KEYS) {
    const painted = page.evaluate(async () => {
      const [typed, brought] = ['sourceAmount', 'destinationAmount'].map(id => document.getElementById(id));
      const began = await new Promise(resolve => {
        typed.addEventListener('input', ({ timeStamp }) => resolve(timeStamp), { once: true });
      });
      const before = brought.value;
      while (brought.value === before) await new Promise(requestAnimationFrame);
      await new Promise(resolve => setTimeout(resolve)); // the frame is painted before the next task
      return performance.now() - began;
    });
    await source.press(key);
    times.push((await painted) - PAUSE);
    await page.waitForTimeout(500);
  }
  await context.close();
  return times;
}
