/*
 * Checks, row by row, which account details are accepted for a country; each row gives field,
 * value, country and the expected answer.
 */
import { isAccountDetail } from './accountProblem';

// Many rows differ from a neighbour in one respect, which shows where the border lies: in `ng` an
// account number of ten digits passes and one of nine fails, and a number with +84 passes in `vn`
// but not in `ng`.
test.each([
  ['bank_account_number', '0071001234567', 'vn', true],
  ['bank_account_number', '0071 0012 345-67', 'VN', true],
  ['bank_account_number', 'abc 007100 1234567 <b>', 'vn', false],
  ['bank_account_number', '0123456789', 'ng', true],
  ['bank_account_number', '012345678', 'ng', false],
  ['bank_account_number', 'DE89 3704 0044 0532 0130 00', 'de', true],
  ['bank_account_number', '12<i>34', 'de', false],
  ['bank_account_name', 'TRẦN THỊ LINH', 'vn', true],
  ['bank_account_name', 'x', 'vn', false],
  ['phone_number', '0912 345 678', 'VN', true],
  ['phone_number', '+84 912-345-678', 'vn', true],
  ['phone_number', '12', 'vn', false],
  ['phone_number', '0912 345 67', 'vn', false],
  ['phone_number', '+234 803 123 4567', 'ng', true],
  ['phone_number', '+84 912 345 678', 'ng', false],
  ['phone_number', '98765 43210', 'in', true],
  ['phone_number', '+91 98765 43210', 'in', true],
  ['phone_number', '12', 'de', false],
  ['alipay_email', 'linh@example.com', 'kh', true],
  ['alipay_email', 'linh', 'kh', false],
  ['document_id_number', 'V-12345678', 've', true],
])('%s "%s" can be right in %s: %s', (field, value, country, isOne) => {
  expect(isAccountDetail(field, value, country)).toBe(isOne);
});
