import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Li, Ul } from '@/ui/markup';

/** What to do around the payment, so that it can be proven. */
export const ReceiptExplain = () => (
  <AlertSection type="info" hideIcon hideCloseBtn>
    <Ul>
      <Li>{translate('landing_explain_take_send_money', { send_money: translate('sent_money') })}</Li>
      <Li>
        {translate('landing_explain_take_payment_proof', { take_of_payment_proof: translate('take_of_payment_proof') })}
      </Li>
    </Ul>
  </AlertSection>
);
