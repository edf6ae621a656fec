/*
 * Renders the three hooks together over a lower inset of 48, then emits the keyboard event to see
 * which of them give that room up.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useBelowApp, useBottomSpace, usePageBottom } from './edges';

const buttons = { top: 24, right: 0, bottom: 48, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={buttons}>{children}</SafeAreaInsetsContext>
);

test("Android's own buttons are minded once: by the app for its pages, by each dialog for itself, under a keyboard by nobody", () => {
  const { result } = renderHook(() => ({ dialog: useBottomSpace(16), page: usePageBottom(), layer: useBelowApp() }), {
    wrapper,
  });
  // The dialog gets the larger of 16 and 48; the page gets 0, because the app itself ends above
  // the buttons.
  expect(result.current).toEqual({ dialog: 48, page: 0, layer: 48 });
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 508, height: 336 } }));
  // Under a keyboard the inset counts as 0, which leaves the dialog its least space.
  expect(result.current).toMatchObject({ dialog: 16, page: 0 });
});
