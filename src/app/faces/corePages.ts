import { getStore } from '@/core/store';
import type { PageList } from '@/navigation/router/pageList';
import { completeRoutes } from '@/navigation/routes';

/** Fetches what only the market can do without. What is in the store already stays as it is. */
export async function addCoreFeatures() {
  const [{ coreFeatures }] = await Promise.all([import('../coreFeatures'), completeRoutes()]);
  await Promise.all(coreFeatures.map(feature => getStore()?.addFeature(feature)));
}

/** In a browser the first screens do not wait for what all other pages lean on: it comes with the first of them. */
export const withCoreFeatures = ({
  'landing.home': home,
  'landing.market': market,
  ...others
}: PageList): PageList => ({
  'landing.home': home,
  'landing.market': market,
  ...Object.fromEntries(
    Object.entries(others).map(([name, load]) => [
      name,
      async () => (await Promise.all([load(), addCoreFeatures()]))[0],
    ]),
  ),
});
