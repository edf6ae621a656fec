/*
 * Covers the list of policy documents and the dialog in which a market asks for its own agreement.
 * The first test calls the lookups directly. The second renders the dialog with a store and a
 * pretended server, which first refuses the agreement and then accepts it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { getTabItems, policyOf } from './pages';
import SiteCountryPolicyPopup from './site-country';
// The dialog fetches its code when it is first drawn. A busy machine builds it for longer than `findBy…` waits.
import './site-country/SiteCountryPolicyDialog';
import './site-country/feature';

test('the rules against money laundering have a tab in one country, and an address in all', () => {
  expect(getTabItems('vn').map(({ page }) => page)).toEqual(['terms', 'privacy', 'trading', 'api']);
  // The filter keeps the order of the list, where 'aml' stands last.
  expect(getTabItems('ng').at(-1)?.page).toBe('aml');
  // `policyOf` searches the whole list and knows no country, so the address works where the tab is
  // absent.
  expect(policyOf('aml').page).toBe('aml');
  expect(policyOf(undefined).page).toBe('terms');
});

test('a market that wants an agreement of its own asks its users once', async () => {
  const linh = { id: 7, username: 'linh' };
  // The refusal comes first, to show that a failed try leaves its error in the store and the
  // dialog open for another press.
  server.refuses('/api/v1/users/agree_site_country_policy', 'Not now.', { method: 'POST' });
  const { store } = renderApp(<SiteCountryPolicyPopup />, { slices: [rootSlice] }, sessionFeature);
  const env = { current_country: 'ng', country_names: { ng: 'Nigeria' }, site_country_policy_required: true };
  act(() => {
    // Both are needed before the dialog is looked for: the settings say that 'ng' requires an
    // agreement, and the user is one who has not given it.
    store.dispatch(updateServerEnvAction(env));
    store.dispatch(setCurrentUser(linh));
  });

  fireEvent.press(await screen.findByRole('button', { name: 'Agree' }, { timeout: 20_000 }));
  await waitFor(() => expect(store.getState().agreeSiteCountryPolicy).toMatchObject({ error: 'Not now.' }));
  // The country sent is the current one from the settings, as a code and not as a name.
  expect(server.requests.at(-1)?.body).toEqual({ country_code: 'ng' });

  // The accepted answer carries the user with 'ng' among the agreed countries; with that the
  // dialog has nothing left to ask and goes away.
  const user = { ...linh, agreed_site_countries: ['ng'] };
  server.answers('/api/v1/users/agree_site_country_policy', { user }, { method: 'POST' });
  // Without this wait the second press would count as part of the first and send nothing.
  await act(() => new Promise(resolve => setTimeout(resolve, 700))); // a second press at once is one person's one wish
  fireEvent.press(screen.getByRole('button', { name: 'Agree' }));
  await waitFor(() => expect(screen.queryByText('Trading in Nigeria')).not.toBeOnTheScreen());
});
