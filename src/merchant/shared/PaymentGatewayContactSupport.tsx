import { translate } from '@/i18n';
import { ContactSupportView, withChatSelectorModal } from '@/verification/contact-support';

/** Help for whoever takes or makes a payment: common questions first, then our support team. */
export const PaymentGatewayContactSupport = withChatSelectorModal(({ onClick }: { onClick(): void }) => (
  <ContactSupportView onClick={onClick} via={translate('payment_gateway_contact_support_via')} />
));
