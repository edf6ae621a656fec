import { act, fireEvent, render, screen } from '@testing-library/react-native';
import readCode from 'jsqr';
import { createRef } from 'react';
import { setEnvConfig } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { type VideoPopupHandle, VideoPopupView, youtubeId, ZorvQR } from '.';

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
  const { d } = screen.UNSAFE_getByProps({ fill: '#000000' }).props as { d: string };
  const picture = paint(d);
  expect(readCode(picture.data, picture.size, picture.size)?.data).toBe(address);
});

test('a video plays in its own player, by itself only where the exchange wants it, and closes with a press', () => {
  jest.useFakeTimers();
  const popup = createRef<VideoPopupHandle>();
  const onConfirm = jest.fn();
  const open = (popup_video_autoplay_mobile_enabled: boolean) => {
    setEnvConfig({ serverEnv: { popup_video_autoplay_mobile_enabled } });
    renderApp(<VideoPopupView ref={popup} url="https://youtu.be/dQw4w9WgXcQ" onConfirm={onConfirm} />);
    act(() => popup.current?.show());
    return screen.getByLabelText('Video').props.source.uri;
  };
  expect(open(true)).toBe('https://www.youtube.com/embed/dQw4w9WgXcQ?autoplay=1');
  expect(open(false)).toBe('https://www.youtube.com/embed/dQw4w9WgXcQ');

  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  act(() => void jest.runOnlyPendingTimers());
  expect(screen.queryByLabelText('Video')).toBeNull();
  jest.useRealTimers();
});

/** Paints the shape's rows as a camera would see them, four points a cell. */
function paint(shape: string) {
  const rows = [...shape.matchAll(/M(\d+) (\d+)h(\d+)/g)].map(
    row => row.slice(1).map(Number) as [number, number, number],
  );
  const scale = 4;
  const size = (Math.max(...rows.map(([x, , length]) => x + length)) + 2) * scale;
  const data = new Uint8ClampedArray(size * size * 4).fill(255);
  for (const [x, y, length] of rows)
    for (let down = y * scale; down < (y + 1) * scale; down++)
      for (let right = x * scale; right < (x + length) * scale; right++)
        data.fill(0, (down * size + right) * 4, (down * size + right) * 4 + 3);
  return { data, size };
}
