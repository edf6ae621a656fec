/*
 * Tests which addresses count as videos, that a drawn code reads back as its text, and how the
 * video popup opens, plays and closes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { setEnvConfig } from '@/core/env/globals';
import { scannedCode } from '@/testing/qrCode';
import { renderApp } from '@/testing/renderApp';
import { type VideoPopupHandle, VideoPopupView, youtubeId, ZorvQR } from '.';

// The last two hold an id in a familiar form but on another host: neither a path that contains the
// player's address nor a `v` parameter is enough.
test.each([
  ['https://www.youtube.com/watch?list=x&v=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXcQ?t=5', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/embed/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://evil.test/youtube.com/embed/dQw4w9WgXcQ', undefined],
  ['https://vantorix.test/help?v=dQw4w9WgXcQ', undefined],
])('%s holds the video %s', (address, id) => {
  expect(youtubeId(address)).toBe(id);
});

test('a scanner reads the address that was drawn', () => {
  const address = 'bitcoin:bc1qxy2kgdygjrsqtzq2n0yrf2493p83kkfjhx0wlh?amount=0.0142';
  render(<ZorvQR text={address} testID="qr" />);
  expect(scannedCode()).toBe(address);
});

test('a video plays in its own player, by itself only where the exchange wants it, and closes with a press', () => {
  jest.useFakeTimers();
  const popup = createRef<VideoPopupHandle>();
  const onConfirm = jest.fn();
  // The setting has to be in place before the render that reads it. Each call renders a new popup,
  // and the ref then opens that one.
  const open = (popup_video_autoplay_mobile_enabled: boolean) => {
    setEnvConfig({ serverEnv: { popup_video_autoplay_mobile_enabled } });
    renderApp(<VideoPopupView ref={popup} url="https://youtu.be/dQw4w9WgXcQ" onConfirm={onConfirm} />);
    act(() => popup.current?.show());
    return screen.getByLabelText('Video').props.source.uri;
  };
  expect(open(true)).toBe('https://www.youtube.com/embed/dQw4w9WgXcQ?autoplay=1');
  // Autoplay is also added wherever `isWeb` holds, so this expects the test to run as a phone.
  expect(open(false)).toBe('https://www.youtube.com/embed/dQw4w9WgXcQ');

  // Presses the button of the second popup, the one opened last.
  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  // Timers left by the closing run first, and only then is the video looked for.
  act(() => void jest.runOnlyPendingTimers());
  expect(screen.queryByLabelText('Video')).toBeNull();
  jest.useRealTimers();
});
