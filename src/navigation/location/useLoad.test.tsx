/*
 * Tests `useLoad` together with `Loaded` against a fake server whose answers depend on the page
 * number. `SignIns` keeps that number in its state, so a press on "Next" changes the query and
 * thereby asks anew. The tests cover answers that arrive out of order, a refused refresh, and a
 * logout during a load.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { selectIsScreenLoading } from '@/core/app-state';
import { ScreenRefreshActions } from '@/core/app-state/actions';
import { appStateFeature } from '@/core/app-state/feature';
import { defineLoad } from '@/core/load';
import { reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { Loaded } from '@/ui/shared/states/Loaded';
import { useLoad } from './useLoad';

const path = '/api/v1/sign_ins';
const answer = (place: string, delay = 0) => server.answers(`${path}?page=${place}`, { places: [place] }, { delay });
const signIns = defineLoad<{ places: string[] }, { page: number }>('signIns', path);

function SignIns() {
  const [page, setPage] = useState(1);
  return (
    <>
      <Text onPress={() => setPage(page + 1)}>Next</Text>
      <Loaded {...useLoad(signIns, { page })}>{({ places }) => <Text>{`Page ${places}`}</Text>}</Loaded>
    </>
  );
}

test('a page shows the answer to its last question alone, also when an older one comes later', async () => {
  answer('1');
  // Slow on purpose: page 3 is asked for and answered while this one is still on its way.
  answer('2', 200);
  answer('3');
  renderApp(<SignIns />, signIns.feature);
  await screen.findByText('Page 1');
  fireEvent.press(screen.getByText('Next'));
  // Page 1's answer must not be shown for page 2, even while nothing newer has come.
  expect(screen.queryByText('Page 1')).toBeNull();
  fireEvent.press(screen.getByText('Next'));
  await screen.findByText('Page 3');
  // Outlasts the 200 ms of page 2, so its late answer has had the chance to replace page 3.
  await act(() => new Promise(resolve => setTimeout(resolve, 250)));
  expect(screen.getByText('Page 3')).toBeOnTheScreen();
});

test('what could not be loaded says so beside what was there; a pull asks again, and a logout forgets all', async () => {
  answer('1');
  const { store } = renderApp(<SignIns />, signIns.feature, appStateFeature);
  await screen.findByText('Page 1');
  server.refuses(`${path}?page=1`, 'Closed for an hour.');
  const pull = { name: 'SIGN_INS', type: 'refreshing' } as const;
  act(() => {
    // Both actions carry the same name, which ties the load to this pull. The flag checked below
    // has to be down again although the server refused.
    store.dispatch(ScreenRefreshActions.reload.request(pull));
    store.dispatch(signIns.refresh({ params: {}, routerID: '' }, pull.name));
  });
  await screen.findByText('Closed for an hour.');
  expect(screen.getByText('Page 1')).toBeOnTheScreen();
  expect(selectIsScreenLoading(store.getState(), pull.name)).toBe(false);

  answer('1');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // Comes right after the press, with no waiting between, so the new answer may still be on its
  // way. The pause that follows gives it time to arrive, and it must not bring the page back.
  act(() => void store.dispatch(reinitializeReducers()));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.queryByText('Page 1')).toBeNull();
});
