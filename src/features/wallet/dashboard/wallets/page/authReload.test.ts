/*
 * Runs the reload of the user through a real store with the session and wallet features, once with
 * the server away and once with an answer. It checks that notices go in both cases and that a
 * failure leaves the known user in place.
 */
import { waitFor } from '@testing-library/react-native';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { addFlashMessage } from '@/core/flash/actions';

import { selectCurrentUser } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { selectIsUserLoading } from '@/core/session/selectors';
import { assignStore, createAppStore } from '@/core/store';
import { server } from '@/testing/server';
import { requestAuthReload } from '../actions';
import { walletsFeature } from '../feature';

test('a passed check takes its notices away and tells who the user is now; a failed question keeps the user', async () => {
  // Has to come before the store is made, because report takes console.error as it is at that
  // moment and should get the silent one.
  jest.spyOn(console, 'error').mockImplementation();
  const { appStore } = createAppStore({
    features: [sessionFeature, walletsFeature, { slices: [flashMessagesSlice] }],
    report: console.error,
  });
  assignStore(appStore);
  const { dispatch, getState } = appStore;
  // The notice is added first, so that an empty list afterwards proves it was removed.
  const passCheck = () => {
    dispatch(addFlashMessage({ type: 'info', message: 'Verify your identity.' }));
    dispatch(requestAuthReload());
  };
  const linh = { id: 3, username: 'linh' };
  dispatch(setCurrentUser(linh));

  server.isAway();
  passCheck();
  // No waiting is needed: the saga clears the notices before it asks the server, within the same
  // dispatch.
  expect(selectFlashMessages(getState())).toEqual([]);
  await waitFor(() => expect(selectIsUserLoading(getState())).toBe(false));
  expect(selectCurrentUser(getState())).toMatchObject(linh);

  server.answers('/api/v1/users/me', { ...linh, doc_status: 'verified' });
  passCheck();
  // doc_status comes only with the second answer, so its presence shows that the user was really
  // replaced.
  await waitFor(() => expect(selectCurrentUser(getState())).toMatchObject({ doc_status: 'verified' }));
  expect(selectFlashMessages(getState())).toEqual([]);
});
