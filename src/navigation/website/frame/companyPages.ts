import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt } from '../../router/pages';

/** A page that the frame leads to. */
export interface Entry {
  text: string;
  to: RouteAction;
}

/** Small print. What is not built has no entry. */
export const companyPages = (): Entry[] =>
  [
    { text: translate('fees_title'), to: { type: 'root.fees' } },
    { text: translate('main_title_escrowService'), to: { type: 'root.escrowService' } },
    { text: translate('footer_legal_policy'), to: { type: 'root.policy', payload: { page: 'terms' } } },
  ].filter(({ to }) => isBuilt(to.type, to.payload));
