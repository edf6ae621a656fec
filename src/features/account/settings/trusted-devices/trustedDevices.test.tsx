/*
 * Plays a deletion whose answer gets lost (status 502) and checks that the reloaded list decides:
 * a device that has gone causes no complaint, one that is still there causes one.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import * as toast from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import TrustedDevicesPage, { features } from '.';

const PATH = '/api/v1/trusted_devices';
const phone = { id: 2, displayed_name: 'Galaxy A15', trusted: true };
const list = (...trusted_devices: object[]) => server.answers(PATH, { trusted_devices, meta: { total_pages: 1 } });

// Each row gives the wording, the devices in the second list and the number of error notices
// expected.
test.each([
  ['is gone', [], 0],
  ['is still there', [phone], 1],
])('after a lost answer the list says that a device %s', async (_, left, complaints) => {
  const complain = jest.spyOn(toast, 'noticeError').mockImplementation();
  list(phone);
  renderApp(<TrustedDevicesPage />, { slices: [locationSlice] }, ...features);
  fireEvent.press(await screen.findByTestId('btn-delete'));
  server.answers(`${PATH}/2`, { message: '' }, { method: 'DELETE', status: 502 });
  // Changed only after the first list is on the screen, so that it answers the reload.
  list(...left);
  fireEvent.press(screen.getByTestId('btn-confirm'));
  // One GET for opening the page, one after the failed deletion.
  await waitFor(() => expect(server.requests.filter(({ method }) => method === 'GET')).toHaveLength(2));
  await waitFor(() => expect(screen.queryAllByText('Galaxy A15')).toHaveLength(left.length));
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(complaints));
  complain.mockRestore();
});
