/*
 * Renders a page module in the app's store with fixed parameters and records what it does, for
 * tests to look at. The market is opened and the toaster replaced before the first render; the
 * user is set after it. `moves` and `notices` are filled in place, so a test can hold on to them
 * while the page goes on.
 */
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { PageModule, RouteAction } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { socketFeature } from '@/core/socket/feature';
import { setToaster } from '@/core/toast';
import { renderApp } from './renderApp';
import { openWalletMarket } from './wallet';

/** Opens a page as its module brings it: for this user, or for a stranger. Notes where it leads, and its short notices. */
export function openPage(
  { default: Page, features = [] }: PageModule,
  first: object = {},
  user?: Partial<CurrentUserRecord>,
) {
  openWalletMarket();
  const moves: RouteAction[] = [];
  const notices: ReactNode[] = [];
  setToaster({ show: message => void notices.push(message), hide: () => {} });
  // Does nothing until `Open` has rendered and put its state setter here. `turnTo` then replaces
  // the parameters as a whole, without merging them.
  let turn = (_: object) => {};
  const Open = () => {
    const [params, setParams] = useState(first);
    turn = setParams;
    // With a user, the page is held back until the session knows of the login, so its first render
    // is never that of a stranger.
    const isReady = useIsLoggedIn() || !user;
    return isReady && <Page match={{ params }} />;
  };
  const { store } = renderApp(<Open />, sessionFeature, socketFeature, ...features, {
    slices: [locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  // The id 3 is also the owner of the accounts that `coinAccount` and `fiatAccount` make; fields
  // in `user` win over these.
  if (user) act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...user })));
  return { store, moves, notices, turnTo: (params: object) => act(() => turn(params)) };
}
