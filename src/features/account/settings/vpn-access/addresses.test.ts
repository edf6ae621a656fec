import { areIpAddresses } from './addresses';

test.each([
  ['1.0.0.1, 1.0.0.2', true],
  ['1.0.0.1;1.0.0.2', true],
  ['1.0.0.1\n1.0.0.2,', true],
  ['fe80::1', true],
  ['999.999.999.999', true],
  [' 1.0.0.1', false],
  [',1.0.0.1', false],
  ['1.0.0', false],
  ['abc', false],
  [':1', false],
])('%j holds only addresses: %s', (text, expected) => {
  expect(areIpAddresses(text)).toBe(expected);
});

// The closing x spoils just the last piece, so the whole list is read before it fails.
test('a long list is understood at once', () => {
  const many = '2001:0db8:85a3:0000:0000:8a2e:0370:7334 '.repeat(1000);
  expect(areIpAddresses(many)).toBe(true);
  expect(areIpAddresses(`${many}x`)).toBe(false);
});
