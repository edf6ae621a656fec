/*
 * Checks the path from the link on a page through the sheet to the messenger, and that the default
 * export stays hidden in the phone app while ContactSupportV2 doesn't.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import * as messenger from '@/platform/supportMessenger';
import * as target from '@/platform/target';
import { renderApp } from '@/testing/renderApp';
import ContactSupport, { ContactSupportV2 } from '.';

test('somebody who is stuck reaches the support team', async () => {
  setEnvConfig({ serverEnv: { country_contact: { email: 'help@exchange.test', address: '', phone_number: '' } } });
  // Replaces the real messenger, so the test sees only which context is handed over.
  const open = jest.spyOn(messenger, 'displayIntercomMessenger').mockResolvedValue();
  renderApp(<ContactSupportV2 context="I have a question about T1." />);
  fireEvent.press(screen.getByText('support team'));
  // The sheet is loaded on demand, so its content has to be awaited.
  expect(await screen.findByText('help@exchange.test')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Chat with us' }));
  await waitFor(() => expect(open).toHaveBeenCalledWith('I have a question about T1.'));
});

test('the phone app, whose headers lead there, shows it only where it is asked for', () => {
  // The container reads isNativeApp at each render, so replacing it before rendering is enough.
  jest.replaceProperty(target, 'isNativeApp', true);
  renderApp(<ContactSupport />);
  expect(screen.queryByTestId('contact-support')).toBeNull();
  renderApp(<ContactSupportV2 />);
  expect(screen.getByTestId('contact-support')).toBeOnTheScreen();
});
