/*
 * Tries the phone's side of picking files, biometrics, web pages, settings and the date field
 * against mocked device modules. Each test sets what the device answers, then looks at what the
 * app's function gives back or what it asked of the device.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as ImagePicker from 'expo-image-picker';
import * as LocalAuthentication from 'expo-local-authentication';
import { Linking } from 'react-native';
import { isBiometrySupported } from './biometrics';
import { DateField } from './DateField';
import { pickFiles } from './filePicker';
import { WebPage } from './WebPage';

jest.mock('expo-image-picker');
jest.mock('expo-local-authentication');
// The file mocked below reads as empty, so there are no first bytes to tell a kind from; the kind
// is fixed instead.
jest.mock('./fileKinds', () => ({ ...jest.requireActual('./fileKinds'), typeOfFile: () => 'image/jpeg' }));
jest.mock('expo-file-system', () => ({
  FileMode: {},
  File: class {
    open = () => ({ readBytes: () => new Uint8Array(), close: () => {} });
  },
}));
const picker = jest.mocked(ImagePicker);
const taken = (uri: string) =>
  ({ canceled: false, assets: [{ uri, type: 'image', width: 1, height: 1 }] }) as ImagePicker.ImagePickerSuccessResult;

test('a picture leaves the phone in a form that every browser shows', async () => {
  picker.launchImageLibraryAsync.mockResolvedValue(taken('file:///receipt.jpg'));
  await pickFiles('images');
  expect(picker.launchImageLibraryAsync).toHaveBeenCalledWith(
    expect.objectContaining({
      preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  );
});

test('a photo that was taken while the phone ended the app is there when the camera is asked for again', async () => {
  // A result is already waiting, so its address must come back without the camera opening.
  picker.getPendingResultAsync.mockResolvedValue(taken('file:///before.jpg'));
  expect(await pickFiles('camera')).toMatchObject([{ address: 'file:///before.jpg' }]);
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();
});

test('a face that a photograph could stand in for confirms nothing', async () => {
  const phone = jest.mocked(LocalAuthentication);
  phone.hasHardwareAsync.mockResolvedValue(true);
  // No kind of recognition is listed, yet the strong level further down still gives 'TouchID'.
  // Between the two calls only the enrolled level changes.
  phone.supportedAuthenticationTypesAsync.mockResolvedValue([]);
  phone.getEnrolledLevelAsync.mockResolvedValue(LocalAuthentication.SecurityLevel.BIOMETRIC_WEAK);
  await expect(isBiometrySupported()).rejects.toMatchObject({ code: 'NOT_ENROLLED' });
  phone.getEnrolledLevelAsync.mockResolvedValue(LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG);
  await expect(isBiometrySupported()).resolves.toBe('TouchID');
});

test('players hear who shows their film, and only a payment goes on in another app', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const show = (purpose: 'film' | 'payment' | 'reading') => {
    render(<WebPage title={purpose} address="https://other.test/" purpose={purpose} />);
    // `screen` follows the latest render, so each call reads the props of the page it has just
    // drawn.
    return screen.UNSAFE_getByType('WebView' as never).props;
  };
  expect(show('film').source.headers.Referer).toMatch(/^http/);

  // Calls the handler as the web view does before it loads an address; false keeps the view from
  // going there.
  const leaveTo = (page: ReturnType<typeof show>, url: string) => page.onShouldStartLoadWithRequest({ url });
  expect(leaveTo(show('reading'), 'mybank://approve')).toBe(false);
  expect(opened).not.toHaveBeenCalled();
  const payment = show('payment');
  expect(payment.originWhitelist).toEqual(['*']); // else the toolkit never asks about the bank's address
  expect(leaveTo(payment, 'mybank://approve')).toBe(false);
  expect(opened).toHaveBeenCalledWith('mybank://approve');
  // An intent address carries its real scheme behind the "#": `mybank` takes the place of
  // `intent`, and everything from `#Intent` on falls away.
  leaveTo(payment, 'intent://pay?id=1#Intent;scheme=mybank;package=com.mybank;end');
  expect(opened).toHaveBeenLastCalledWith('mybank://pay?id=1');
});

test.each([
  ['ios', 'apns'],
  ['android', 'fcm'],
])('the servers hear which service knows the token of a phone with %s', (OS, service) => {
  // Settings are loaded afresh for each system. `doMock` is not lifted to the top as `mock` is, so
  // it can use `OS`, but it has to run before the `require`.
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS } }));
    expect(require('./settings').settings.NOTIFICATION_SERVICE).toBe(service);
    jest.dontMock('react-native');
  });
});

// Jest lifts this above the imports, so it holds for the tests further up as well.
jest.mock('./target', () => ({ ...jest.requireActual('./target'), isIos: true }));

test("an iPhone's date is empty until somebody chooses one", () => {
  const onChange = jest.fn();
  render(<DateField testID="date" max={new Date('2009-01-01')} onChange={onChange} />);
  expect(screen.UNSAFE_queryByType('DateTimePicker' as never)).toBeNull();
  fireEvent.press(screen.getByTestId('date'));
  // No value was given, so the press alone already reports a date: the latest one allowed.
  expect(onChange).toHaveBeenCalledWith(new Date('2009-01-01')); // what then is seen counts
});
