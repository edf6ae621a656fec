/*
 * Checks how failureOf turns errors into words for the user: an ApiError comes back as the same
 * object, filled in only where its message is empty, while anything else is reported and replaced
 * by a new one.
 */
import { ApiError } from './ApiError';
import { failureOf } from './failureOf';

test('a bug is reported and shown as trouble on our side; a refusal keeps its own words', () => {
  const heard = jest.spyOn(console, 'error').mockImplementation(() => {});
  const refusal = new ApiError('Not enough BTC', { status: 422 });
  expect(failureOf(refusal)).toBe(refusal);
  expect(refusal.message).toBe('Not enough BTC');
  expect(heard).not.toHaveBeenCalled();

  const failure = failureOf(new TypeError("Cannot read properties of undefined (reading 'items')"));
  expect(failure.message).not.toMatch(/undefined/);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a refusal without a word, such as a page of some machine in between, still says something', () => {
  expect(failureOf(new ApiError('', { status: 502 }))).toMatchObject({
    status: 502,
    message: 'Something went wrong on our side. Please try again.',
  });
  // The second argument names the words to fall back on when the error brings none.
  expect(failureOf(new ApiError(''), 'other_something_went_wrong').message).toBe(
    'Something went wrong. Please try again.',
  );
});
