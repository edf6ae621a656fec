/*
 * Asks for a receiver, an optional wish and an amount, and shows a gift card above them while one
 * is unseen. The inputs are bound to the form through useFormText, whereas the unseen gift lives
 * in the Redux slice. The two don't touch: putting the card away leaves what was typed as it is.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Input } from '@/ui/kit/Input';
import { setCoinGiftNotSeenLuckyGift } from '../actions';
import { LuckyGift } from '../dialogs/LuckyGift';
import { withdrawalCreate } from '../slice';
import { CoinAmountForm } from './CoinAmountForm';
import type { ModeFormProps } from './props';
import { useFormText } from './useFormText';

/** Coins with a wish, as people give them at New Year. */
export function LuckyMoneyForm(props: ModeFormProps) {
  const dispatch = useDispatch();
  // While this holds a gift, its card is drawn first. The button below the card dispatches null in
  // its place, which is the value that hides it.
  const { notSeenLuckyGift } = useSelector(withdrawalCreate.select);
  // Spread into the input before the fixed props, so those win. The note that a receiver was found
  // depends on props.receiver and not on this text.
  const receiver = useFormText('receiver_username_or_email', props.faults);
  // The input itself stops at 200 characters.
  const message = useFormText('message', props.faults);
  return (
    <>
      {notSeenLuckyGift && (
        <Card>
          <VerticalLayout itemSpacing="md">
            <LuckyGift gift={notSeenLuckyGift} />
            <Button
              type="light"
              fullWidth
              title={translate('i_got_it')}
              onPress={() => void dispatch(setCoinGiftNotSeenLuckyGift(null))}
            />
          </VerticalLayout>
        </Card>
      )}
      <Card>
        <VerticalLayout itemSpacing="md">
          <Input
            {...receiver}
            testID="receiver_username_or_email"
            size="lg"
            inputMode="email"
            autoComplete="off"
            label={translate('receiver_username_or_email')}
            info={props.receiver && translate('receiver_found', { username: props.receiver })}
          />
          <Input
            {...message}
            testID="message"
            multiline
            numberOfLines={3}
            maxLength={200}
            label={`${translate('donate_message_title')} (${translate('optional')})`}
          />
        </VerticalLayout>
      </Card>
      <CoinAmountForm {...props} />
    </>
  );
}
