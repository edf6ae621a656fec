/*
 * Checks that an entry of the page's menu, once processed and normalized, can be matched with the
 * reference of the open page.
 */
import { processMenuItemsForNative } from '@/navigation/menus';
import { isSamePage, normalizeMenuItem } from './pageReferences';

test('an entry of the menu is known again as the open page, however its parameters are written', () => {
  const trades = { name: 'trades', sref: 'root.trades', srefPayload: { tradeStatus: 'active', page: 1 } };
  const category = { isCategory: true, text: 'Mine', items: [trades] };
  const link = { sref: { type: 'deepLink' as const, link: 'https://shop.test' } };
  const [last] = processMenuItemsForNative([category, link]).slice(-1);
  const [mine, shop] = (last?.consolidatedMenuItems ?? []).map(normalizeMenuItem);
  const sref = mine?.items?.[0]?.sref;
  // `JSON.stringify` keeps the order of the keys, so `tradeStatus` comes first here. The next
  // reference turns the order round and adds blanks, and still matches because `isSamePage` sorts
  // the parsed parameters.
  expect(sref).toBe('root.trades({"tradeStatus":"active","page":1})');
  expect(isSamePage('root.trades({"page": 1, "tradeStatus": "active"})', sref)).toBe(true);
  expect(isSamePage('root.trades({"page": 2, "tradeStatus": "active"})', sref)).toBe(false);
  expect(isSamePage('root.trades', undefined)).toBe(false);
  // A reference that is an object passes through `wholeReference` untouched.
  expect(shop?.sref).toEqual(link.sref);
});
