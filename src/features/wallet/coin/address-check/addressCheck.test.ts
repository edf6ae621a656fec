/*
 * Runs isCoinAddress on addresses of many chains: first on right ones and damaged copies of them,
 * then on single cases with an expected answer.
 */
import { isCoinAddress } from '.';

// Only addresses with a checksum fit here. One of Solana with two letters swapped could still
// decode to 32 bytes and pass.
test.each([
  ['btc', '1BvBMSEYstWetqTFn5Au4m4GFg7xJaNVN2'],
  ['btc', '3J98t1WpEZ73CNmQviecrnyiWrnqRhWNLy'],
  ['btc', 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq'],
  ['btc', 'bc1p5cyxnuxmeuwuvkwfem96lqzszd02n6xdcjrs20cac6yqjjwudpxqkedrcr'],
  ['ltc', 'LM2WMpR1Rp6j3Sa59cMXMs1SPzj9eXpGc1'],
  ['ltc', 'ltc1qg42tkwuuxefutzxezdkdel39gfstuap288mfea'],
  ['doge', 'DH5yaieqoZN36fDVciNyRueRGvGLR3mr7L'],
  ['bch', 'bitcoincash:qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a'],
  ['xrp', 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh'],
  ['trx', 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8'],
  ['eth', '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed'],
  ['ada', 'addr1qx2fxv2umyhttkxyxp8x0dlpdt3k6cwng5pxj3jhsydzer3n0d3vllmyqwsx5wktcd8cc3sq835lu7drv2xwl2wywfgse35a3x'],
  ['dot', '15oF4uVJwmo4TdGW7VfQxNLavjCXviqxT9S1MgbjMNHr6Sp5'],
  ['xlm', 'GA7QYNF7SOWQ3GLR2BGMZEHXAVIRZA4KVWLTJJFC7MGXUA74P7UJVSGZ'],
  ['atom', 'cosmos1fl48vsnmsdzcv85q5d2q4z5ajdha8yu34mf0eh'],
])('%s goes to %s, and to nothing that differs from it by two letters', (coin, address) => {
  expect(isCoinAddress(address, coin)).toBe(true);
  // Finds the first letter from the 13th on that differs from its neighbour, since swapping equal
  // ones changes nothing. In 1BvBMSEYstWetq… that is place 12, where "tq" becomes "qt". Skipping
  // 12 letters leaves even "bitcoincash:" whole.
  const swapped = [...address.slice(12)].findIndex((letter, at, rest) => letter !== rest[at + 1]) + 12;
  const typo = address.slice(0, swapped) + address[swapped + 1] + address[swapped] + address.slice(swapped + 2);
  expect(isCoinAddress(typo, coin)).toBe(false);
  expect(isCoinAddress(address.slice(0, -1), coin)).toBe(false);
});

// The capitals pass because bech32 is read in small letters; the bc1q address fails for Litecoin
// because it lacks the prefix ltc1.
test.each([
  ['a QR code in capitals', 'btc', 'BC1QW508D6QEJXTDG4Y5R3ZARVARY0C5XW7KV8F3T4', true],
  ['hexadecimal in one case, which has no checksum', 'eth', '0x5aaeb6053f3e94c9b9a09f33669435e7ef1beaed', true],
  ['a key of Solana, which has none either', 'sol', '4fYNw3dojWmQ4dXtSGE9epjRGy9pFSx62YypT7avPYvA', true],
  ['the address of another chain', 'ltc', 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', false],
  // Its checksum holds, but whoever finds the coins there can take them.
  ['a version that is not in use', 'btc', 'bc1pfeessrawgf', false],
  ['nothing', 'btc', '', false],
])('%s', (_, coin, address, isRight) => expect(isCoinAddress(address, coin)).toBe(isRight));
