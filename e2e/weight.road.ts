import { expect, test } from './fixtures';

const screens = {
  firstOffer: 'first offer',
  firstPrice: 'first coin price',
  homeScreen: "phone's home screen",
} as const;

for (const [name, what] of Object.entries(screens) as [keyof typeof screens, string][])
  test(`the code before the ${what} stays light`, async ({ browser, sandbox }) => {
    const { openSlowly, [name]: screen } = await import('../scripts/firstScreens.mjs');
    const { weight } = await openSlowly(browser, sandbox.url + screen.address, screen.selector);
    // A new page costs the first screen nothing, as long as its words, routines and pieces come with the page.
    expect(weight / 1000).toBeLessThan(screen.kilobytes);
    expect(weight / 1000).toBeGreaterThan(100); // less than React alone was not measured
  });
