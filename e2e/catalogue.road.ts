import { createRequire } from 'node:module';
import type AxeCore from 'axe-core';
import { expect, test } from './fixtures';

const axe = createRequire(__filename).resolve('axe-core/axe.min.js');

/** Reads the open page as a screen reader does; names what it could not make sense of, and texts too pale to read. */
const findBarriers = async () => {
  const { violations } = await (window as unknown as { axe: typeof AxeCore }).axe.run('[role=main]');
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};

/** Reading takes its time, so several windows share the catalogue. */
const READERS = 4;

for (let reader = 0; reader < READERS; reader += 1)
  test(`every component shows itself, and can be used by everybody (${reader + 1} of ${READERS})`, async ({
    website,
    expectProblem,
  }) => {
    test.setTimeout(120_000); // some forty pages, each read whole
    expectProblem(/net::ERR/); // the samples' films and pictures come from outside
    await website.addInitScript({ path: axe }); // the page itself lets no script in
    await website.goto('/catalogue');
    const links = await website.getByRole('navigation').getByRole('link').all();
    const barriers: Record<string, string[]> = {};
    for (const link of links.filter((_, at) => at % READERS === reader)) {
      const name = (await link.textContent()) ?? '';
      await link.click();
      await expect(website.getByRole('main').getByRole('heading').first()).toBeVisible();
      const found = await website.evaluate(findBarriers);
      if (found.length > 0) barriers[name] = found;
    }
    expect(barriers).toEqual({});
  });
