/*
 * Opens the shared loan page in its collateral variant, for the loan whose ref is in the address.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { LoanPage } from '../payment';

export const AddCollateralContainer = ({ match: { params } }: PageProps) => (
  <LoanPage
    loanRef={params.ref}
    kind="add_collateral"
    title={translate('fixed_lending_add_collateral')}
    testID="fixed-lending-add-collateral"
  />
);
