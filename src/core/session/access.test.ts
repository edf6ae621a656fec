/*
 * Tries emailRegex on whole addresses and on ones with copied brackets, separators or spaces, or
 * with a domain lacking a proper dot.
 */
import { emailRegex } from './access';

test.each([
  ['linh.tran+vi@mail.example.com', true],
  ["o'neill@example.co.za", true],
  ['<linh@example.com>', false],
  ['linh@example.com,', false],
  ['linh@example.com;minh@example.com', false],
  ['linh tran@example.com', false],
  ['linh@example', false],
  ['linh@example..com', false],
])('mail, and coins, go to what is an address: %s', (text, isAddress) => expect(emailRegex.test(text)).toBe(isAddress));
