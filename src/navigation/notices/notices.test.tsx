/*
 * Checks which notices are chosen for a place and a coin, how their markup is drawn, and that an
 * open page follows changes. `publish` sets the list before anything reads it; later changes go
 * through the store, as that is what makes mounted components draw again.
 */
import { act, screen } from '@testing-library/react-native';
import { updateServerEnvAction } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import type { OperatorNotice } from '@/core/env/records';
import { rootSlice } from '@/core/env/rootSlice';
import { renderApp } from '@/testing/renderApp';
import { PlainText } from '@/ui/classic/PlainText';
import { getNoticeMessages, hasNoticeMessages, NoticeMessages, useHasNoticeMessages } from '.';

const notice = (facts: Partial<OperatorNotice>): OperatorNotice => ({
  id: 1,
  place: 'wallet_coin_deposit',
  bootstrap_class: 'warning',
  message: 'Deposits are taking longer than usual today.',
  ...facts,
});
/**
 * Called with nothing it publishes an empty list, which is not the same as settings without a
 * list.
 */
const publish = (...notice_msgs: OperatorNotice[]) => setEnvConfig({ serverEnv: { notice_msgs } });

test('a notice stands where its place and its coin are', () => {
  publish(
    notice({ id: 1, place: 'global' }),
    notice({ id: 2, coin_currency: 'btc' }),
    notice({ id: 3, coin_currency: '' }),
    notice({ id: 4 }),
  );
  const idsFor = (coin?: string) => getNoticeMessages(['wallet_coin_deposit'], coin)?.map(({ id }) => id);
  // Notice 1 stands at another place and drops out in each case. Notice 2 names 'btc', so it is
  // missing for 'eth' but stays when no coin is asked for.
  expect(idsFor('btc')).toEqual([2, 3, 4]);
  expect(idsFor('eth')).toEqual([3, 4]);
  expect(idsFor()).toEqual([2, 3, 4]);
  // Places are counted after the filter: notices 3 and 4 get 0 and 1, though they stand third and
  // fourth in the full list.
  expect(getNoticeMessages(['wallet_coin_deposit'], 'eth')?.map(({ index }) => index)).toEqual([0, 1]);
  expect(hasNoticeMessages(['lending'])).toBe(false);
  // Without a list the answer is undefined, not an empty array, so callers have to allow for both.
  setEnvConfig({ serverEnv: {} });
  expect(getNoticeMessages(['global'])).toBeUndefined();
});

test('notices are read as markup, of any kind, and follow what the operator says', () => {
  publish(notice({ message: '<b>Tron</b> is being mended<script>steal()</script>', bootstrap_class: 'primary' }));
  const { store } = renderApp(<NoticeMessages places={['wallet_coin_deposit']} />, { slices: [rootSlice] });
  expect(screen.getByText('Tron is being mended')).toBeOnTheScreen();
  // The content of a script must not turn up as text either, once its tag is gone.
  expect(screen.queryByText(/steal/)).toBeNull();

  // `act` lets the new drawing finish before the next line looks at the screen; `void` drops the
  // dispatched action, so that `act` gets no return value.
  act(() => void store.dispatch(updateServerEnvAction({ notice_msgs: [notice({ message: 'All is well again.' })] })));
  expect(screen.getByText('All is well again.')).toBeOnTheScreen();
  expect(screen.queryByText(/Tron/)).toBeNull();
});

test('a page that is open makes room for a notice as soon as there is one', () => {
  publish();
  // A hook can run only inside a component, so this small page turns its answer into words that
  // can be looked for.
  const Page = () => <PlainText>{useHasNoticeMessages(['lending']) ? 'with room' : 'without'}</PlainText>;
  const { store } = renderApp(<Page />, { slices: [rootSlice] });
  expect(screen.getByText('without')).toBeOnTheScreen();
  act(() => void store.dispatch(updateServerEnvAction({ notice_msgs: [notice({ place: 'lending' })] })));
  expect(screen.getByText('with room')).toBeOnTheScreen();
});
