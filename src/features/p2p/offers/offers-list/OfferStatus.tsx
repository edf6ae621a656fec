import { beforeValue, translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';

/** Whether others can see an own offer. */
export const OfferStatus = ({ disabled }: { disabled?: boolean }) => (
  <PlainText>
    {beforeValue(translate('offerStatus'))}
    <PlainText bold color={disabled ? 'danger' : 'success'}>
      {translate(disabled ? 'inactive' : 'active')}
    </PlainText>
  </PlainText>
);
