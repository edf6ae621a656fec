/*
 * Checks who wins the race in `figuresArrived`: the figures or the longest wait.
 */
import { areFiguresDrawn } from '@/platform/splash';
import { figuresArrived } from './figuresArrived';

jest.mock('@/platform/splash', () => ({ areFiguresDrawn: jest.fn() }));

test.each([
  ['whoever reads the figures that the server drew keeps them until the own ones are there', true],
  ['whoever has nothing to read sees the page before its figures', false],
])('%s', async (_, isDrawn) => {
  jest.mocked(areFiguresDrawn).mockReturnValue(isDrawn);
  let areThere = false;
  // 1200 lies between the two limits: past the 1000 without drawn figures, within the 5000 with
  // them.
  const figures = new Promise<void>(resolve => setTimeout(resolve, 1200)).then(() => {
    areThere = true;
  });
  await figuresArrived(figures);
  expect(areThere).toBe(isDrawn);
});

test('an answer that never comes leaves nobody with a page that only looks alive', async () => {
  jest.useFakeTimers();
  jest.mocked(areFiguresDrawn).mockReturnValue(true);
  const isLive = jest.fn();
  figuresArrived(new Promise(() => {})).then(isLive);
  // The async variant lets promises settle between timers, so `then` has run before the check.
  await jest.advanceTimersByTimeAsync(5000);
  expect(isLive).toHaveBeenCalled();
});
