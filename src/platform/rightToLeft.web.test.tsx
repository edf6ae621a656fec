/** @jest-environment jsdom */
import { act, createContext, type ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import Text from './light/text';
import View from './light/view';
import { turnPages } from './rightToLeft.web';

/**
 * As an element its type is an object, neither function nor string, so setApart goes on into the
 * words it holds.
 */
const Words = createContext(0);
const styles = StyleSheet.create({ box: { marginLeft: 8, borderTopRightRadius: 4 }, end: { textAlign: 'right' } });
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
const html = (page: ReactElement) => {
  const place = document.body.appendChild(document.createElement('main'));
  act(() => createRoot(place).render(page));
  return place.firstElementChild as HTMLElement;
};
const look = (page: ReactElement) => {
  const { marginLeft, marginRight, borderTopLeftRadius, left, right, textAlign } = getComputedStyle(html(page));
  return { marginLeft, marginRight, borderTopLeftRadius, left, right, textAlign };
};

// Turning changes the shared style sheet and I18nManager, which would reach into the next test.
afterEach(() => turnPages(false));

test('what stands at the left stands at the right, whether its style was there before or comes later', () => {
  // The margin stands in a rule of the sheet, left on the piece itself: turnRule takes the one,
  // turnStyle the other.
  const box = <View style={[styles.box, { left: 12 }]} />;
  const before = look(box);
  turnPages(true);
  expect(look(box)).toMatchObject({ marginRight: '8px', borderTopLeftRadius: '4px', right: '12px' });
  expect(look(box).marginLeft).not.toBe('8px');
  // Created after the turn, so its rule comes in through the replaced insertRule.
  const later = StyleSheet.create({ box: { paddingLeft: 31 } });
  expect(getComputedStyle(html(<View style={later.box} />)).paddingRight).toBe('31px');
  expect(look(<Text style={styles.end}>BTC</Text>).textAlign).toBe('left');
  // Without an alignment of its own a text has start, which is taken as left and then turned.
  expect(look(<Text>BTC</Text>).textAlign).toBe('right');
  turnPages(false);
  expect(look(box)).toEqual(before);
});

test('an amount keeps its order when a part of it looks different', () => {
  turnPages(true);
  const text = html(
    <Text>
      {'در دسترس: '}
      <Text>
        <Text>443.00</Text> USDT
      </Text>
    </Text>,
  );
  // The first span holds "443.00" and " USDT", which only together make an amount.
  expect(text.querySelector('span')?.dir).toBe('ltr');
});

// Each row gives the words, the direction of the whole text and what stands in bdi. In "0.1 BTC -
// 2 BTC" the second match is "- 2 BTC"; only a blank lies before it, so amountsOf moves the dash
// out and "2 BTC" remains.
test.each([
  ['USDT را بفروشید', 'rtl', []],
  ['موجودی -4,571 USDT است.', 'rtl', ['-4,571 USDT']],
  ['حساب 0123 4567 89، کارمزد +0.9%', 'rtl', ['0123 4567 89', '+0.9%']],
  ['از 10 تا 20 دقیقه', 'rtl', []],
  ['محدوده: 0.1 BTC - 2 BTC', 'rtl', ['0.1 BTC', '2 BTC']],
  ['معاملهٔ #9AP4JT7C', 'rtl', ['#9AP4JT7C']],
  ['خرید BTC از linh_92 T8K2PD در vantorix.com', 'rtl', []],
  ['98% · کارمزد 1%', 'rtl', ['98%', '1%']],
  ['خرید Bitcoin · MoMo, ZaloPay · VND', 'rtl', ['MoMo, ZaloPay', 'VND']],
  ['-4,571 USDT', 'auto', []],
])('"%s" is read as it is meant', (words, dir, apart) => {
  turnPages(true);
  const text = html(
    <Text>
      <Words value={1}>{words}</Words>
    </Text>,
  );
  expect(text.dir).toBe(dir);
  expect([...text.querySelectorAll('bdi')].map(one => one.textContent)).toEqual(apart);
  expect(text.textContent).toBe(words);
});
