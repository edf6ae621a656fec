/*
 * Opens the form and the result page against a fake server and checks where they lead: to the form
 * when nothing was ever sent, to the result when a request is pending or approved. The longest
 * test goes through the whole form, with its faults, the upload and the sending; the last one
 * starts over after a rejection.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { fileUploadFeature } from '@/core/file-upload';
import * as picker from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as create from './create';
import type { MerchantRegistrationRequest } from './records';
import * as result from './result';

const PATH = '/api/v1/merchant_registration_requests';
/**
 * A pending request with all its facts; a test names those that differ, and they win because they
 * are spread last.
 */
const request = (facts: Partial<MerchantRegistrationRequest> = {}): MerchantRegistrationRequest => ({
  id: 1,
  status: 'pending',
  website_url: 'tea.example',
  phone_number: '+84912345678',
  country_code: 'vn',
  document_url: '/uploads/1.pdf',
  user_note: '',
  created_at_timestamp: 1_772_323_200,
  ...facts,
});

test('whoever never registered is led to the form', async () => {
  // null is the answer for somebody who has no registration.
  server.answers(`${PATH}/last`, null);
  const { moves } = openPage(result, {}, {});
  await waitFor(() =>
    expect(moves).toEqual([{ type: 'root.merchantRegistrationRequestCreate', payload: { redirect: true } }]),
  );
});

// 'rejected' isn't in this list: after a refusal the form may be filled in again.
test.each(['pending', 'approved'] as const)(
  'whoever has registered reads how it stands, no new form: %s',
  async status => {
    server.answers(`${PATH}/last`, request({ status }));
    const { moves } = openPage(create, {}, {});
    await waitFor(() =>
      expect(moves).toEqual([{ type: 'root.merchantRegistrationRequestResult', payload: { redirect: true } }]),
    );
  },
);

test('a registration says what is missing, and is sent with the certificate', async () => {
  const file = {
    name: 'certificate.pdf',
    type: 'application/pdf',
    part: new Blob(['paper']),
    address: 'blob:1',
  } as unknown as PickedFile;
  // Stands in for the system's file dialog, which a test can't operate.
  jest.spyOn(picker, 'pickFiles').mockResolvedValue([file]);
  // The page's own features don't include the upload, so it is added here. The documents' country,
  // 'ng', becomes the default of the phone field.
  const { moves } = openPage(
    { ...create, features: [...create.features, fileUploadFeature] },
    {},
    { doc_country: 'ng' },
  );
  // India is offered but not open, Nigeria is both, so the test can see the refusal come and go.
  Object.assign(SERVER_ENV, {
    countries: ['in', 'ng'],
    country_names: { in: 'India', ng: 'Nigeria' },
    allow_payment_gateway_countries: { ng: true },
  });
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send registration' }));
  fireEvent.changeText(screen.getByLabelText('Website'), 'tea');
  // This sending stops at the faults: 'tea' has no dot, and there is no certificate yet.
  await act(async () => send());
  expect(screen.getByText('Enter an address such as shop.com.')).toBeOnTheScreen();
  expect(screen.getByText('Upload the certificate of your business.')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Website'), 'tea.example');
  // The country of the documents is known: nobody types it.
  fireEvent.changeText(await screen.findByPlaceholderText('Phone number'), '8031234567');
  // Where it can't work, that is said before anything else is asked for.
  fireEvent.press(screen.getByRole('combobox'));
  // The choice alone brings up the message, without another press on the button.
  fireEvent.press(await screen.findByText('India'));
  const closed = "Businesses in this country can't take payments yet.";
  expect(await screen.findByText(closed)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(await screen.findByText('Nigeria'));
  await waitFor(() => expect(screen.queryByText(closed)).toBeNull());
  // Set up before the file is chosen, because choosing it starts the upload.
  server.answers(
    '/api/v1/uploaded_documents',
    { filename: 'certificate.pdf', attachment_url: '/uploads/1.pdf' },
    { method: 'POST' },
  );
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Choose a file' })));
  expect(await screen.findByRole('link', { name: 'certificate.pdf' })).toBeOnTheScreen();
  server.answers(PATH, request(), { method: 'POST' });
  await act(async () => send());
  await waitFor(() =>
    expect(moves).toEqual([{ type: 'root.merchantRegistrationRequestResult', payload: { redirect: true } }]),
  );
  // The typed number has gained +234, and coin_currency was added on the way, since no field asks
  // for it. Comparing the whole path leaves out requests for the last registration.
  expect(server.requests.find(({ path }) => path === PATH)?.body).toMatchObject({
    website_url: 'tea.example',
    phone_number: '+2348031234567',
    country_code: 'ng',
    document_url: '/uploads/1.pdf',
    coin_currency: 'usdt',
  });
});

test('a refused business reads why and can try again', async () => {
  server.answers(`${PATH}/last`, request({ status: 'rejected', reject_reason: 'Your website is gone.' }));
  const { moves } = openPage(result, {}, {});
  expect(await screen.findByText('Your website is gone.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Register again' }));
  // There is no redirect flag here: the user pressed a button and wasn't sent on by the page.
  expect(moves).toEqual([{ type: 'root.merchantRegistrationRequestCreate' }]);
});
