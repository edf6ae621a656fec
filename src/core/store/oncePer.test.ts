/*
 * Steps the generators of `oncePer` by hand to check that a key blocks a second run until the
 * first ends.
 */
import { oncePer } from './oncePer';

test('what is under way for a record is not begun again, and another record does not wait for it', () => {
  const begun: string[] = [];
  const take = oncePer(String, function* (ref) {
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
  // Passes the `yield`, so the `finally` releases POOL1.
  first.next();
  press('POOL1');
  expect(begun).toEqual(['POOL1', 'POOL2', 'POOL1']);
});
