import { ContactSupportView, withChatSelectorModal } from '@/features/verification/contact-support';
import { translate } from '@/i18n';

/** Help for whoever takes or makes a payment: common questions first, then our support team. */
export const PaymentGatewayContactSupport = withChatSelectorModal(({ onClick }: { onClick(): void }) => (
  <ContactSupportView onClick={onClick} via={<>{translate('payment_gateway_contact_support_via')} </>} />
));
