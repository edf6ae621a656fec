/*
 * Checks who is asked for a review, and that a second visit does not ask again. By default `visit`
 * draws the container for a user who may be asked; each case of the first test changes one fact
 * that forbids it.
 */
import { act, screen } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { renderApp } from '@/testing/renderApp';
import { RateAppContainer } from '.';

async function visit(facts: Partial<CurrentUserRecord> = {}) {
  SERVER_ENV.rate_web_app_feature_allowed_country_codes = ['za'];
  const { store } = renderApp(<RateAppContainer utmCampaign="swap" />, sessionFeature);
  // The async act lets the reading of the storage settle before a test looks for the question.
  await act(
    async () => void store.dispatch(setCurrentUser({ id: 3, username: 'thandi', doc_country: 'za', ...facts })),
  );
}
const question = () => screen.queryByTestId('rate-now');

test.each([{ web_app_reviewed: true }, { settings: { hide_rate_web_app: true } }, { doc_country: 'vn' }])(
  'nobody is asked for a review who gave one, said no or lives elsewhere: %o',
  async facts => {
    await visit(facts);
    expect(question()).toBeNull();
  },
);

test('a review is asked for once', async () => {
  await visit();
  expect(question()).toBeOnTheScreen();
  // The user is the same on the second visit; what the first one noted on the device keeps the
  // modal shut.
  screen.unmount();
  await visit();
  expect(question()).toBeNull();
});
