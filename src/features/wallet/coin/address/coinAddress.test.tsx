/*
 * Checks the two ways to show an address: in one line with a dialog for its code, and whole with
 * its tag apart. The second test reads the drawn code back with the reader of the withdrawal form,
 * so both sides must agree on how a tag is written.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { scannedCode } from '@/testing/qrCode';
import { renderApp } from '@/testing/renderApp';
import { openWalletMarket } from '@/testing/wallet';
import { readQrCode } from '../withdrawal/fields/qrAddress';
import { CoinAddress, CoinAddressDiv } from '.';

const address = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';

test('an address in one line can be scanned from a dialog', async () => {
  renderApp(<CoinAddressDiv mode="input" address={address} coinName="XRP" showQRCode showRegenerate />);
  // No onRegenerate is given, and showRegenerate alone must not bring a button.
  expect(screen.queryByRole('button', { name: 'New address' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'QR code' }));
  expect(await screen.findByText('Your XRP wallet')).toBeOnTheScreen();
  // Once in the line and once in the open dialog.
  expect(screen.getAllByText(address)).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Your XRP wallet')).toBeNull();
});

test('a tag is no part of the address, and is asked for beside it; who scans the code has both', () => {
  openWalletMarket();
  renderApp(<CoinAddress address={`${address}?dt=67827`} coinName="XRP" coinCurrency="xrp" />);
  // A string has to match the whole name, so `?dt=67827` left on the address would fail here.
  expect(screen.getByRole('img', { name: address })).toBeOnTheScreen();
  expect(screen.getByText('67827')).toBeOnTheScreen();
  expect(screen.getByText(/^In the wallet you send from, enter this number as the tag or memo/)).toBeOnTheScreen();
  expect(readQrCode(scannedCode() ?? '')).toEqual({ address, tag: '67827' });
});
