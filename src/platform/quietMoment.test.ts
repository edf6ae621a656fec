/*
 * Scrolls a made-up page on a faked clock to see when waiting work begins.
 */
import { inQuietMoment } from './quietMoment.web';

const page = new EventTarget();
beforeEach(() => {
  jest.useFakeTimers();
  window.addEventListener = page.addEventListener.bind(page);
  window.removeEventListener = page.removeEventListener.bind(page);
});
afterEach(() => jest.useRealTimers());

test('what takes a moment waits until the reader rests, but not for ever', () => {
  const begin = jest.fn();
  const scrollFor = (seconds: number) => {
    for (let time = 0; time < seconds; time += 0.5) {
      page.dispatchEvent(new Event('scroll'));
      jest.advanceTimersByTime(500);
    }
  };
  inQuietMoment(begin);
  scrollFor(5);
  expect(begin).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(begin).toHaveBeenCalledTimes(1);

  inQuietMoment(begin);
  // Scrolls half a second apart never leave a whole second of rest, so only the limit of 15
  // seconds, inside these 16, can begin it.
  scrollFor(16);
  expect(begin).toHaveBeenCalledTimes(2);
});
