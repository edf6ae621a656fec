/*
 * Draws one Persian sentence in both reading directions and compares the invisible marks around
 * its amounts.
 */
import { render, screen } from '@testing-library/react-native';
import { I18nManager } from 'react-native';
import { BaseText } from '@/ui/base/BaseText';

afterEach(() => Object.assign(I18nManager, { isRTL: false }));

const drawn = (isRTL: boolean) => {
  Object.assign(I18nManager, { isRTL });
  // As an expression the number becomes a child apart from its percent sign, yet one pair of marks
  // must hold both.
  const share = 1;
  render(
    <BaseText testID="text">
      USDT شما: <BaseText>-4,571 USDT</BaseText>، کارمزد {share}%
    </BaseText>,
  );
  return screen.getByTestId('text');
};

test('a phone that is read from the right keeps the order within amounts, and leaves other texts alone', () => {
  expect(drawn(true)).toHaveTextContent('\u200fUSDT شما: \u2066-4,571 USDT\u2069، کارمزد \u20661%\u2069');
  expect(drawn(false)).toHaveTextContent('USDT شما: -4,571 USDT، کارمزد 1%');
});
