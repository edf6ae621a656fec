/*
 * Puts together the page of one withdrawal from parts that each read the same record. The head
 * tells how it stands, and below it come the progress, the partial payments if there are any, and
 * the facts. Wide web screens get two columns with the next steps and support beside the content;
 * elsewhere support follows the content and the steps go to PageWithNextStep. The dialog for
 * another account is mounted once, outside both layouts.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency, toLowerCase } from '@/core/amounts';
import ContactSupport, { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { WrapperContent } from '../../on-its-way';
import { CreateAccountDialog } from '../accounts/dialog/CreateAccountDialog';
import { withdrawalWizardAccountList } from '../accounts/slice';
import type { FiatWithdrawal } from '../records';
import { ConditionalContainer } from './ConditionalContainer';
import { MainInfo } from './MainInfo';
import { restOf, stepsOf } from './rules';
import { SubPayments } from './SubPayments';
import { WithdrawalNow } from './WithdrawalNow';
import { WithdrawalProgress } from './WithdrawalProgress';
import { WithdrawalSteps } from './WithdrawalSteps';

interface FiatWithdrawalDetailsViewProps {
  fiatWithdrawal: FiatWithdrawal;
  /** The last look at it failed: it may stand differently by now. */
  errorMessage: string | null;
  /**
   * Offered next to the error message only; the rest of the page stays readable meanwhile.
   */
  onReload(): void;
}

/** A withdrawal from the wallet to the bank: where the money is, what to do, and what is known of it. */
export function FiatWithdrawalDetailsView({ fiatWithdrawal, errorMessage, onReload }: FiatWithdrawalDetailsViewProps) {
  // A record without sub_payments is treated like one with an empty list, and the card is left out
  // for both.
  const { currency, withdrawal_type, sub_payments = [] } = fiatWithdrawal;
  const title = translate('withdraw_fiat_title', { currency: displayCurrency(currency) });
  // The open flag lives in the store because the button that asks for the dialog sits in
  // WithdrawalSteps, which only dispatches openCreateDialog.
  const { createAccountDialogOpen } = useSelector(withdrawalWizardAccountList.select);
  // A large native screen, such as a tablet, still gets the compact layout. The hook stands first
  // so that it runs on every render.
  const isWide = useLgScreen() && isWeb;
  // False when there are no steps, so that neither layout draws an empty card or bar. The element
  // is placed once: in the side column when wide, otherwise in PageWithNextStep.
  const nextStep = stepsOf(fiatWithdrawal).length > 0 && <WithdrawalSteps fiatWithdrawal={fiatWithdrawal} />;
  const support = isWeb ? <ContactSupport /> : <ContactSupportV2 />;
  return (
    <PageWithNextStep nextStep={!isWide && nextStep}>
      <WrapperContent title={title} head={<WithdrawalNow fiatWithdrawal={fiatWithdrawal} />}>
        {errorMessage && <LoadFailed isPart message={errorMessage} onReload={onReload} />}
        <ConditionalContainer
          isCompact={!isWide}
          compactWrapper={content => (
            <>
              {content}
              {support}
            </>
          )}
          wrapper={content => (
            <View style={styles.columns}>
              <View style={styles.main}>{content}</View>
              <View style={styles.beside}>
                {nextStep && <Card>{nextStep}</Card>}
                {support}
              </View>
            </View>
          )}
        >
          <WithdrawalProgress fiatWithdrawal={fiatWithdrawal} />
          {sub_payments.length > 0 && (
            <Card>
              <SubPayments subPayments={sub_payments} currency={currency} />
            </Card>
          )}
          <MainInfo fiatWithdrawal={fiatWithdrawal} />
        </ConditionalContainer>
      </WrapperContent>
      <CreateAccountDialog
        isOpened={createAccountDialogOpen}
        currency={toLowerCase(currency)}
        withdrawalType={withdrawal_type}
        fiatWithdrawal={fiatWithdrawal}
        fiatAmount={restOf(fiatWithdrawal)}
      />
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 24 },
  main: { flex: 7 },
  beside: { flex: 5 },
});
