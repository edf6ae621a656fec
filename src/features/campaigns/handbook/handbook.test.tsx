/*
 * Takes the handbook form through its whole course against a fake server: faults in the fields, a
 * refusal, a success, and a second request from the same form. The steps build on each other,
 * since the typed values and the counts of calls and requests carry over.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openURL } from '@/platform/openURL';
import { settings } from '@/platform/settings';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { HandbookSection, handbookFeature } from '.';

jest.mock('@/platform/openURL', () => ({ openURL: jest.fn() }));

const path = '/api/v1/marketing_giveaways/other_info';
const answers = (answer: object) => server.answers(path, answer, { method: 'POST' });

test('the handbook opens for whoever leaves their address; a refusal keeps what was typed', async () => {
  // Has to be set before the page opens, because HandbookSection renders nothing without it.
  settings.HANDBOOK_URL = 'https://files.test/handbook';
  const { notices } = openPage({ default: () => <HandbookSection title="Handbook" />, features: [handbookFeature] });
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Get the handbook' }));
  // The panel is loaded lazily, so its fields are not there at first.
  await screen.findByLabelText('Email');
  press();
  expect(await screen.findByText('Enter your email address.')).toBeOnTheScreen();
  expect(screen.getByText('Enter your phone number.')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Email'), 'linh@example.com');
  fireEvent.changeText(screen.getByLabelText('Phone number'), '+84 90');
  expect(await screen.findByText('Enter digits only, without spaces or signs.')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Phone number'), '8490');

  // The request itself goes well here; the status alone makes it a refusal.
  answers({ status: 'error' });
  press();
  await waitFor(() => expect(notices).toHaveLength(1));
  expect(openURL).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Email')).toHaveDisplayValue('linh@example.com');

  answers({});
  // Counting from here leaves out the refused request, so two quick presses must add exactly one.
  const sent = server.requests.length;
  press();
  press();
  expect(await screen.findByText('Open the handbook')).toBeOnTheScreen();
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(openURL).toHaveBeenCalledWith(settings.HANDBOOK_URL);
  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveDisplayValue(''));
  expect(server.requests).toHaveLength(sent + 1);
  expect(server.requests.at(-1)?.body).toEqual({ email: 'linh@example.com', phone_number: '8490' });

  // For a friend, too.
  server.answers(path, {}, { method: 'POST', delay: 20 });
  // The delay gives the form time to render with the success flag back at false; its reset runs
  // only when the flag changes to true again.
  fireEvent.changeText(screen.getByLabelText('Email'), 'friend@example.com');
  fireEvent.changeText(screen.getByLabelText('Phone number'), '8491');
  // The keyboard's submit key has to send just as the button does.
  fireEvent(screen.getByLabelText('Phone number'), 'submitEditing');
  await waitFor(() => expect(openURL).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveDisplayValue(''));
});
