/*
 * Lays out one deposit: how it stands at the head, then the payment instructions or the progress,
 * then the facts. nextStepOf picks a single action from the deposit and from whether the person is
 * ready to send the money. The `payment` object is shared by that action, the button for the proof
 * and the dialogs, which is how a press in one place opens something in another.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import type { ApiError } from '@/core/http';
import ContactSupport, { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { isWeb } from '@/platform/target';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { WrapperContent } from '../../on-its-way';
import { AppendixFunctionalButton } from '../appendix';
import { type FiatDeposit, standingOfDeposit, UNFINISHED } from '../records';
import { DepositDialogs } from './DepositDialogs';
import { DepositFacts } from './DepositFacts';
import { DepositNow } from './DepositNow';
import { DepositProgress } from './DepositProgress';
import { NextStep } from './NextStep';
import { nextStepOf } from './nextStep';
import { RemittanceStep } from './RemittanceStep';
import { useRemittanceReady } from './remittanceReady';
import { SuggestedAmountsBox } from './SuggestedAmountsBox';
import { usePayment } from './usePayment';

interface FiatDepositDetailProps {
  fiatDeposit: FiatDeposit;
  /** The last look at it failed: it may stand differently by now. */
  failure?: ApiError;
  /**
   * Called from the notice of a failure, which stands above the deposit as last known instead of
   * replacing it.
   */
  onReload(): void;
}

/** A deposit from its payment to the wallet: what to do, where the money is, and what is known of it. */
export function FiatDepositDetail({ fiatDeposit, failure, onReload }: FiatDepositDetailProps) {
  const { id, status, currency } = fiatDeposit;
  const title = translate('deposit_fiat_title', { currency: displayCurrency(currency) });
  // RemittanceStep sets this through the handler and nextStepOf reads it, so confirming there can
  // change the action offered.
  const { remittanceReady, handleRemittanceReadinessConfirm } = useRemittanceReady(fiatDeposit);
  const payment = usePayment(fiatDeposit);
  // Whoever has paid must not read where to send the money, or that it has to go to another bank.
  const isToBePaid = standingOfDeposit(fiatDeposit) === 'ready';
  // The hook stands before `&&` so that it is called on each render whatever isWeb says.
  const isWide = useLgScreen() && isWeb;
  const step = nextStepOf(fiatDeposit, remittanceReady);
  // The mark in the address counts by being there, whatever its value. The raw status has to
  // agree, so the notice goes once the deposit moves on, even though the address still carries the
  // mark.
  const isInTheWay = useLocationQuery()[UNFINISHED] !== undefined && ['pending', 'ready'].includes(status);
  // Built once and put in one of two places: a card in the side column when wide, otherwise the
  // slot of PageWithNextStep. Both conditions hang on `isWide`, which keeps it from showing twice.
  const nextStep = step && <NextStep {...{ fiatDeposit, step, payment }} />;
  // Also has two places: the main column, or the side column while the instructions for paying
  // take the main one.
  const onItsWay = (
    <>
      <DepositProgress fiatDeposit={fiatDeposit} />
      {step === 'retry' && <SuggestedAmountsBox fiatDeposit={fiatDeposit} />}
      <AppendixFunctionalButton fiatDepositId={id} onOpen={() => payment.ask('proof')} />
    </>
  );
  return (
    <PageWithNextStep nextStep={!isWide && nextStep}>
      <WrapperContent title={title} head={<DepositNow fiatDeposit={fiatDeposit} />}>
        {failure && <LoadFailed isPart message={failure.message} onReload={onReload} />}
        {isInTheWay && (
          <View style={styles.notice}>
            <AlertSection type="warning" hideCloseBtn content={translate('fiat_deposit_unfinished')} />
          </View>
        )}
        <View style={isWide && styles.columns}>
          <View style={isWide && styles.main}>
            {isToBePaid ? (
              <RemittanceStep
                fiatDeposit={fiatDeposit}
                remittanceReady={remittanceReady}
                onReady={handleRemittanceReadinessConfirm}
              />
            ) : (
              onItsWay
            )}
          </View>
          <View style={isWide && styles.beside}>
            {isWide && nextStep && <Card>{nextStep}</Card>}
            {isToBePaid && onItsWay}
            <DepositFacts fiatDeposit={fiatDeposit} />
            {isWeb ? <ContactSupport /> : <ContactSupportV2 />}
          </View>
        </View>
      </WrapperContent>
      <DepositDialogs fiatDeposit={fiatDeposit} payment={payment} />
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  notice: { marginBottom: 12 },
  columns: { flexDirection: 'row', gap: 24 },
  main: { flex: 7 },
  beside: { flex: 5 },
});
