/*
 * Shows a small section with a translated heading and description, nothing more.
 */
import { translate } from '@/i18n';
import { Section } from '@/ui/classic/Section';

export const SubHeadingSection = () => (
  <Section
    size="sm"
    head={translate('payment_gateway_subheading')}
    desc={translate('payment_gateway_subheading_description')}
  />
);
