/*
 * Once mounted, reads the `id_token` from what `takeFragment` returns and dispatches either a
 * login request with it or a move to the not-found page. Until that leads elsewhere, a loading
 * card is drawn.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { NOT_FOUND, stateGo } from '@/navigation';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Box } from '@/ui/components/Box';
import { Loading } from '@/ui/components/Loading';
import { requestLoginAlternate } from '../actions';
import { takeFragment } from './takeFragment';

/** In the desktop app: signs in with what Google wrote behind the address. */
export function RequestLogin() {
  const store = useStore<RootState>();
  useEffect(() => {
    // `get` gives null for a missing `id_token`, and `id_token=` gives an empty text; both count
    // as no token.
    const google_token = new URLSearchParams(takeFragment(store)).get('id_token');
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
