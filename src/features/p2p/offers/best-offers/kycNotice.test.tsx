/*
 * Renders the extras without a quick trade, so the switch for instant trades stays out and the
 * notice can be checked alone. The user arrives after the first render, so the notice has to
 * follow the session.
 */
import { act, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { quickTradeFeature } from '.';
import { QuickTradeContextProvider } from './QuickTradeContext';
import { QuickTradeExtras } from './QuickTradeExtras';

test.each([
  [{ doc_status: 'empty' }, true],
  [{ doc_status: 'empty', is_in_blacklist: true }, false],
  [{ doc_status: 'permanently_rejected' }, false],
])('only whom documents would help is asked for them above the offers: %j', (facts, isAsked) => {
  const { store } = renderApp(
    <QuickTradeContextProvider>
      <QuickTradeExtras />
    </QuickTradeContextProvider>,
    sessionFeature,
    quickTradeFeature,
  );
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...facts })));
  // queryByText gives null where getByText would throw, so one expectation serves both outcomes.
  expect(screen.queryByText(/^Verify your identity to trade/) !== null).toBe(isAsked);
});
