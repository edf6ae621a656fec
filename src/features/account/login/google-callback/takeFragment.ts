import type { Store } from 'redux';
import { clearLocationHash, getLocationHash } from '@/core/env';
import type { RootState } from '@/core/store';
import { browserPage } from '@/platform/browserPage';

/**
 * What stands behind the "#" of the address, once: Google writes the user's token there. The router has put it aside if
 * it has shown its own form of the address since.
 */
export function takeFragment({ getState, dispatch }: Pick<Store<RootState>, 'getState' | 'dispatch'>) {
  const [, fragment = ''] = browserPage.href().split('#');
  const kept = getLocationHash(getState());
  if (fragment || !kept) return fragment;
  dispatch(clearLocationHash());
  return kept;
}
