/*
 * Pins down what the two entry builders return for a given reader, and how the two offer
 * predicates judge an offer by its payment methods and country. All of them are called directly
 * with plain objects, so nothing is rendered and no server is needed.
 */
import { isBuySellUsdOffer, isGiftCardOffer } from '../../offers/offerKind';
import { getNavBarItems, getNavBarItemsVer2Point1 } from './navBarItems';

test('the profile of a stranger is the login', () => {
  // The test takes the last entry, so the profile must stay at the end of the bar.
  const profileOf = (username?: string) => getNavBarItemsVer2Point1({ username }).at(-1)?.payload;
  expect(profileOf('linh')).toEqual({ type: 'root.profile', payload: { username: 'linh' } });
  expect(profileOf()?.type).toBe('root.login');
});

test('what has no page yet can be left out', () => {
  const shown = (items: ReturnType<typeof getNavBarItems>) => items.filter(({ hide }) => !hide).map(({ id }) => id);
  expect(shown(getNavBarItems())).toEqual(['ads', 'history', 'instruction']);
  expect(shown(getNavBarItems({ shouldHideInstruction: true }))).toEqual(['ads', 'history']);
});

const card = { payment_method: 'Gift Cards' };
const bank = { payment_method: 'local_bank' };

// A list with both cards and a bank counts as neither kind, so the predicates aren't opposites.
// Without a list, the single `paymentMethod` decides.
test.each([
  ['cards alone', { paymentInfo: [card, card] }, true, false],
  ['a bank alone', { paymentInfo: [bank] }, false, true],
  ['both', { paymentInfo: [card, bank] }, false, false],
  ['no list, a card', { paymentMethod: 'Gift Cards' }, true, false],
  ['no list, a bank', { paymentMethod: 'local_bank' }, false, true],
])('an offer everywhere with %s', (_, payment, isCard, isUsd) => {
  expect(isGiftCardOffer(payment)).toBe(isCard);
  expect(isBuySellUsdOffer({ ...payment, countryCode: 'global' })).toBe(isUsd);
  expect(isBuySellUsdOffer({ ...payment, countryCode: 'vn' })).toBe(false);
});
