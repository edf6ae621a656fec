/*
 * Tests the clock in two ways: fully still and moved by hand, where each moment is exact, and
 * running on real time, where only bounds can be checked.
 */
import { makeClock } from './clock';

test('moving time forward lets everything happen in its order and at its moment', () => {
  const clock = makeClock({ start: 0, running: false });
  const heard: string[] = [];
  const note = (what: string) => () => void heard.push(`${what} ${clock.now()}`);
  clock.after(3000, () => {
    note('deadline')();
    clock.after(1000, note('reminder'));
  });
  clock.every(2000, note('price'));
  const cancel = clock.after(2500, note('cancelled'));
  cancel();

  clock.advance(5000);
  // Two tasks are due at 4000. The price was put in line again at 2000, the reminder only at 3000,
  // so the price goes first.
  expect(heard).toEqual(['price 2000', 'deadline 3000', 'price 4000', 'reminder 4000']);
  expect(clock.now()).toBe(5000);
});

test('held time stands still until it is moved by hand, and runs on from there', async () => {
  const clock = makeClock({ start: 0 });
  const heard: number[] = [];
  clock.hold(true);
  clock.after(60, () => void heard.push(clock.now()));
  await new Promise(done => setTimeout(done, 150));
  expect([clock.now() < 50, heard]).toEqual([true, []]);

  clock.advance(30);
  // Only about 30 of the 60 ms have passed; the rest has to come from real time after the release.
  expect(heard).toEqual([]);
  clock.hold(false);
  await new Promise(done => setTimeout(done, 150));
  clock.stop();
  expect(heard).toHaveLength(1);
  expect(clock.now()).toBeLessThan(1000);
});
