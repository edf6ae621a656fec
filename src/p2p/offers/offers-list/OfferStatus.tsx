import { translate } from '@/i18n';
import { VText } from '@/ui/components/VText';

/** Whether others can see an own offer. */
export const OfferStatus = ({ disabled }: { disabled?: boolean }) => (
  <VText>
    {`${translate('offerStatus')}: `}
    <VText bold color={disabled ? 'danger' : 'success'}>
      {translate(disabled ? 'inactive' : 'active')}
    </VText>
  </VText>
);
