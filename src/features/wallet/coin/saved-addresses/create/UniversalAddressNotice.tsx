import { translate } from '@/i18n';
import { PlainText, VerticalLayout } from '@/ui/classic';

/** Some addresses are the same for every coin of their network. */
export const UniversalAddressNotice = () => (
  <VerticalLayout itemSpacing="xl">
    <PlainText bold size={18} align="center" transform="capitalize">
      {translate('universal_address_title')}
    </PlainText>
    <PlainText size={14} align="center">
      {translate('universal_address_content')}
    </PlainText>
  </VerticalLayout>
);
