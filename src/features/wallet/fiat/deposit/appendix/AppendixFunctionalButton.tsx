/*
 * Shows a card about the proof of payment for one deposit, read from the store by its id.
 * Depending on that record it presents the proof already given, a button that asks the parent to
 * open the form, or nothing at all.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { checkAppendixSubmitted } from '../records';
import { selectFiatDeposit } from '../slice';
import { SubmittedProof } from './SubmittedProof';

interface AppendixFunctionalButtonProps {
  fiatDepositId: number;
  onOpen(): void;
}

/** The proof of a payment, or the way to give it while somebody waits for it. */
export function AppendixFunctionalButton({ fiatDepositId, onOpen }: AppendixFunctionalButtonProps) {
  const fiatDeposit = useSelector(selectFiatDeposit(fiatDepositId));
  // Runs before the deposit is known to exist, so the check has to accept undefined.
  const isSubmitted = checkAppendixSubmitted(fiatDeposit);
  // Ends in the number of required fields, so an empty list counts as not waited for.
  const isWaitedFor = fiatDeposit?.status === 'informed' && fiatDeposit.required_appendix_fields?.length;
  // A submitted proof keeps the card visible whatever the status; without one, the card depends on
  // the deposit being informed.
  if (!fiatDeposit || !(isSubmitted || isWaitedFor)) return null;
  return (
    <Card testID="fiat-deposit-proof">
      <View style={styles.proof}>
        <VText type="h6" heading={2} title={translate('trade_submit_appendix')} />
        {isSubmitted ? (
          <SubmittedProof fiatDeposit={fiatDeposit} />
        ) : (
          <>
            <VText color="text600" title={translate('fiat_deposit_proof_helps')} />
            <Button fullWidth type="light" title={translate('upload_proof')} onPress={onOpen} />
          </>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ proof: { gap: 12 } });
