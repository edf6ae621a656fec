/** Whom the user has brought to mining, and whom those have brought. */
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { fetchDownliners } from './actions';
import { downlinersFeature } from './feature';
import { downlinersListSlice } from './slice';

export { DownlinersPage as default } from './DownlinersPage';
export const features: PageModule['features'] = [downlinersFeature];
export const words: PageModule['words'] = ['mining', 'phone', 'identity'];
/**
 * Takes tier and page from the store at the moment of the refresh, so somebody at tier 2, page 3
 * gets just that again and is not thrown back to the start. `getState` serves here because this
 * runs outside a component, where hooks cannot be used.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => {
  const { tier, page } = downlinersListSlice.select(getState());
  return fetchDownliners({ tier, page, refreshingScreen });
};
