/*
 * Finishes Google's sign-in inside the desktop app. It reads the token from the fragment once
 * shown and dispatches the sign-in; the page itself shows just a loading sign.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { NOT_FOUND, stateGo } from '@/navigation';
import { Box } from '@/ui/classic/Box';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Loading } from '@/ui/classic/Loading';
import { requestLoginAlternate } from '../actions';
import { takeFragment } from './takeFragment';

/** In the desktop app: signs in with what Google wrote behind the address. */
export function RequestLogin() {
  const store = useStore<RootState>();
  useEffect(() => {
    // The fragment is written like a query: `id_token=abc&x=1` gives `abc`.
    const google_token = new URLSearchParams(takeFragment(store)).get('id_token');
    // Without a token there is nothing to sign in with, so the user gets the not-found page.
    store.dispatch(google_token ? requestLoginAlternate({ google_token }) : stateGo({ type: NOT_FOUND }));
  }, [store]);
  return (
    <ContainerCompact>
      <Box size="xl" variant="white">
        <Loading />
      </Box>
    </ContainerCompact>
  );
}
