/*
 * Checks how a form's id is read from its link, that an answer counts only when its message comes
 * from the forms site, and that a survey goes away when the next place has none. The survey is
 * drawn with the real slice and routine against a test server, while the web page is mocked so
 * that a test can send the form's message itself.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { settings } from '@/platform/settings';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { npsFeedbackFeature } from './feature';
import { formIdOf, NpsFeedbackContainer } from './NpsFeedbackContainer';

let page: WebPageProps | undefined;
// The mock draws nothing and keeps the latest props, `onMessage` among them, for the test to call.
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props;
    return null;
  },
}));

// After the id only the end, `#` or `?` may follow: "abc/def" has a slash there and gives no id.
test.each([
  ['https://forms.example/to/AbC123', 'AbC123'],
  ['https://forms.example/to/AbC123?utm=1', 'AbC123'],
  ['https://forms.example/to/AbC123#x', 'AbC123'],
  ['https://forms.example/to/abc/def', ''],
  [undefined, ''],
])('the form of %s is "%s"', (link, id) => {
  expect(formIdOf(link)).toBe(id);
});

test('an answered survey is counted when the forms site says so, and nobody else', async () => {
  settings.FORMS_URL = 'https://forms.example';
  const path = '/api/v1/nps_feedbacks';
  server.answers(`${path}/p2p-coin-to-fiat`, { id: 7, form_url: 'https://forms.example/to/selling' });
  // The id 7 of the survey is the last part of the path that its answer is posted to.
  server.answers(`${path}/7`, true, { method: 'POST' });
  const { store } = renderApp(
    <NpsFeedbackContainer identifier="p2p-coin-to-fiat" />,
    sessionFeature,
    npsFeedbackFeature,
  );
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  await screen.findByTestId('nps-survey');
  expect(page?.address).toMatch('https://forms.example/to/selling');

  const counted = () => server.requests.filter(({ method }) => method === 'POST').length;
  // The same message from another origin must cause no POST.
  page?.onMessage?.('form-sent', 'https://elsewhere.example');
  expect(counted()).toBe(0);
  page?.onMessage?.('form-sent', 'https://forms.example/to/selling');
  await waitFor(() => expect(counted()).toBe(1));
});

test('the survey of the last sale does not come back where there is none', async () => {
  settings.FORMS_URL = 'https://forms.example';
  const path = '/api/v1/nps_feedbacks';
  server.answers(`${path}/sold`, { id: 7, form_url: 'https://forms.example/to/selling' });
  server.answers(`${path}/bought`, {});
  const { rerender, store } = renderApp(<NpsFeedbackContainer identifier="sold" />, sessionFeature, npsFeedbackFeature);
  await screen.findByTestId('nps-survey');
  rerender(
    <Provider store={store}>
      <NpsFeedbackContainer identifier="bought" />
    </Provider>,
  );
  // Waits until the second place has been asked about. That request is what empties the slice, so
  // an earlier look could still find the survey of the first place.
  await waitFor(() => expect(server.requests.at(-1)?.path).toMatch('/bought'));
  expect(screen.queryByTestId('nps-survey')).toBeNull();
});
