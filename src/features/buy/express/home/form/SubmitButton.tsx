/*
 * Draws the button that sends the form, in the colour and words of the side the user is on. It
 * isn't disabled for an empty amount: the press goes to useSubmit, which then makes the fault
 * appear at the field.
 */
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { selectSwapCreating } from '@/features/swap/quote/create';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { inFull } from '../../amounts';
import { useExpressTrade } from '../VantorixExpressContext';

interface Props {
  /** For the price of what was typed. */
  isWaiting: boolean;
  onPress(): void;
}

export function SubmitButton({ isWaiting, onPress }: Props) {
  const { offerType, coin, sourceCoin, amount } = useExpressTrade();
  const isCreating = useSelector(selectSwapCreating);
  const isBuying = offerType === 'buy';
  // Named like the key that translate receives, since it is passed in shorthand. A new name here
  // would leave the text without its coin.
  const coin_currency = displayCurrency(coin);
  return (
    <Button
      testID="express-submit"
      fullWidth
      backgroundColor={isBuying ? 'green500' : 'red500'}
      title={
        Number(amount) > 0
          ? translate(isBuying ? 'express_buy_for' : 'express_sell_amount', { amount: inFull(amount, sourceCoin) })
          : translate(isBuying ? 'buy_specific_coin' : 'sell_specific_coin', { coin_currency })
      }
      loading={isCreating || isWaiting}
      onPress={onPress}
    />
  );
}
