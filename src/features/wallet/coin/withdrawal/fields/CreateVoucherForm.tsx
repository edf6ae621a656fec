import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CoinAmountForm } from './CoinAmountForm';
import type { ModeFormProps } from './props';

/** Coins for whoever has a code. It comes by mail. */
export const CreateVoucherForm = (props: ModeFormProps) => (
  <>
    <Card>
      <VText>{translate('withdraw_voucher_description')}</VText>
    </Card>
    <CoinAmountForm {...props} />
  </>
);
