import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Input } from '@/ui/kit/Input';
import { CoinAmountForm } from './CoinAmountForm';
import type { ModeFormProps } from './props';
import { useFormText } from './useFormText';

/** Coins to another user: at once, and without a fee. */
export const DonateToUsernameForm = (props: ModeFormProps) => (
  <>
    <Card>
      <Input
        {...useFormText('receiver_username', props.faults)}
        testID="receiver_username"
        size="lg"
        autoComplete="off"
        label={translate('username')}
        info={props.receiver && translate('receiver_found', { username: props.receiver })}
      />
    </Card>
    <CoinAmountForm {...props} />
  </>
);
