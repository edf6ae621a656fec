/*
 * Steps the generators by hand to check that a position is held while its run is paused at the
 * yield, and is free again once that run has ended.
 */
import { oncePerPosition } from './oncePerPosition';

test('what is under way for a position is not begun again, and another position does not wait for it', () => {
  const begun: string[] = [];
  const take = oncePerPosition(function* (ref) {
    begun.push(ref);
    yield;
  });
  const press = (payload: string) => {
    const pressed = take({ payload });
    pressed.next();
    return pressed;
  };
  const first = press('POOL1');
  press('POOL1');
  press('POOL2');
  expect(begun).toEqual(['POOL1', 'POOL2']);
  // Goes on past the yield to the end, which frees POOL1 for the next press.
  first.next();
  press('POOL1');
  expect(begun).toEqual(['POOL1', 'POOL2', 'POOL1']);
});
