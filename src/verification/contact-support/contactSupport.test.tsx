/*
 * Follows somebody from the support link to the e-mail address and on to the chat. The contact
 * data is set by hand, and a spy stands in for the messenger, so no real chat opens.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import * as messenger from '@/platform/supportMessenger';
import { renderApp } from '@/testing/renderApp';
import { ContactSupportV2 } from '.';

test('somebody who is stuck reaches the support team', async () => {
  setEnvConfig({ serverEnv: { country_contact: { email: 'help@exchange.test', address: '', phone_number: '' } } });
  const open = jest.spyOn(messenger, 'displayIntercomMessenger').mockResolvedValue();
  renderApp(<ContactSupportV2 />);
  fireEvent.press(screen.getByText('support team'));
  expect(await screen.findByText('help@exchange.test')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Chat with us' }));
  // The messenger may be called some time after the press, so the check is repeated until it
  // passes.
  await waitFor(() => expect(open).toHaveBeenCalled());
});
