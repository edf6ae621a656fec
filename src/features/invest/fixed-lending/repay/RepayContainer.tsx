/*
 * Shows the shared loan page in its "repay" kind for the ref in the address.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { LoanPage } from '../payment';

export const RepayContainer = ({ match: { params } }: PageProps) => (
  <LoanPage loanRef={params.ref} kind="repay" title={translate('repay')} testID="fixed-lending-repay" />
);
