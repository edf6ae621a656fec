/*
 * Drives the profile page against a fake server. One test changes the ways to pay through a
 * refused and then an accepted save; the other opens the page for a user without the 'charge'
 * feature.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as profile from '.';
import type { MerchantProfile } from './records';

const PATH = '/api/v1/merchant_profiles';
const teaHouse: MerchantProfile = {
  username: 'linh',
  name: 'Tea house',
  logo_url: 'https://exchange.test/logo.png',
  website_url: 'https://tea.example',
  phone_number: '+84912345678',
  country_code: 'vn',
  preferred_payment_options: [],
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('other ways to pay leave the logo alone, and a refusal keeps the form open', async () => {
  server.answers(PATH, teaHouse);
  const { notices } = openPage(profile, {}, { allowed_payment_gateway_features: ['charge'] });
  // Set before Edit is pressed, because the field offers just what this setting lists.
  SERVER_ENV.merchant_profile_acceptable_payment_options = ['buy_coin', 'deposit_coin'];
  await screen.findByText('Tea house');
  press('Edit');
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(await screen.findByText('From another wallet'));

  // Refused first: the notice comes up, and Save is still there to be pressed again with the same
  // choice.
  server.refuses(PATH, 'Not now.', { method: 'PUT' });
  press('Save');
  await waitFor(() => expect(notices).toEqual(['Not now.']));

  server.answers(PATH, { ...teaHouse, preferred_payment_options: ['deposit_coin'] }, { method: 'PUT' });
  press('Save');
  await waitFor(() => expect(notices[1]).toBe('Your profile has been saved.'));
  // A success closes the form, so its button is gone.
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  // The first PUT is the refused one; the empty slot skips it.
  const [, changes] = server.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  expect(changes).toMatchObject({ preferred_payment_options: ['deposit_coin'] });
  // The form hands over an empty logo_url, which the routine has to drop so that the logo isn't
  // overwritten.
  expect(changes).not.toHaveProperty('logo_url');
});

test('whoever has no shop yet finds the way to one', () => {
  const { moves } = openPage(profile, {}, { allowed_payment_gateway_features: ['view_payment'] });
  fireEvent.press(within(screen.getByTestId('register-first')).getByRole('button'));
  expect(moves).toEqual([{ type: 'root.merchantRegistrationRequestResult' }]);
  // Without a shop there is no profile to ask for.
  expect(server.requests.filter(({ path }) => path === PATH)).toEqual([]);
});
