import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt } from '../../router/pages';

/** A page that the frame leads to. */
export interface Entry {
  text: string;
  to: RouteAction;
}

/** Who runs the exchange, and the small print. What is not built has no entry. */
export const companyPages = (): Entry[] =>
  [
    { text: translate('cano_title_root_about'), to: { type: 'root.about' } },
    { text: translate('vantorix_products'), to: { type: 'root.products' } },
    { text: translate('cano_title_root_press'), to: { type: 'root.press' } },
    { text: translate('cano_title_root_partners'), to: { type: 'root.partners' } },
    { text: translate('fees_title'), to: { type: 'root.fees' } },
    { text: translate('main_title_escrowService'), to: { type: 'root.escrowService' } },
    { text: translate('footer_legal_policy'), to: { type: 'root.policy', payload: { page: 'terms' } } },
    { text: translate('contact_us'), to: { type: 'root.contactUs' } },
  ].filter(({ to }) => isBuilt(to.type, to.payload));
