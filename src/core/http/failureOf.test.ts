import { ApiError } from './ApiError';
import { failureOf } from './failureOf';

test('a bug is reported and shown as trouble on our side; a refusal keeps its own words', () => {
  const heard = jest.spyOn(console, 'error').mockImplementation(() => {});
  const refusal = new ApiError('Not enough BTC', { status: 422 });
  expect(failureOf(refusal)).toBe(refusal);
  expect(heard).not.toHaveBeenCalled();

  const failure = failureOf(new TypeError("Cannot read properties of undefined (reading 'items')"));
  expect(failure.message).not.toMatch(/undefined/);
  expect(heard).toHaveBeenCalledTimes(1);
});
