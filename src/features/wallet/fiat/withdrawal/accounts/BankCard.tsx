/*
 * Shows one account as a row with two separate targets: the wide part chooses or confirms it, the
 * button at its end deletes it. The card decides only how the account looks and is announced; what
 * a press does is up to the parent, which gets the same `onClick` in both cases.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { getBankIcon } from '../../../bank-accounts/bankIcon';
import { DeleteAccount, type DeleteAccountProps } from './DeleteAccount';

interface BankCardProps extends Pick<DeleteAccountProps, 'handleDelete'> {
  /**
   * Serves only the test id here; the parent adds it to a deletion itself.
   */
  id: number;
  /** It is the chosen one. */
  active: boolean;
  bankName?: string;
  bankAccountName?: string;
  bankAccountNumber?: string;
  status: string;
  /** How long money takes to get there, in words. */
  estimatedDuration?: string;
  onClick(): void;
}

/** One account. Until its owner has confirmed it, a press leads to that. */
export function BankCard({ id, active, bankName, bankAccountName, bankAccountNumber, ...props }: BankCardProps) {
  // Such an account is announced as a plain button, as it cannot be checked yet. It shows the call
  // to confirm in place of the duration: with the name "A. Sample" and the duration "1 day" the
  // line reads "A. Sample · 1 day" once confirmed, but "A. Sample" before. The filter drops
  // missing parts, so no separator is left dangling.
  const isToConfirm = props.status === 'unconfirmed';
  return (
    <View style={[styles.card, active && styles.chosen]}>
      <Pressable
        testID={`withdrawal-account-${id}`}
        role={isToConfirm ? 'button' : 'radio'}
        aria-checked={isToConfirm ? undefined : active}
        onPress={props.onClick}
        style={styles.account}
      >
        <Icon icon={getBankIcon(bankName)} defaultIcon="bank" size={28} />
        <View style={styles.words}>
          <VText bold>{bankName}</VText>
          <VText>{bankAccountNumber}</VText>
          <VText type="l5" color="text500">
            {[bankAccountName, !isToConfirm && props.estimatedDuration].filter(Boolean).join(' · ')}
          </VText>
          {isToConfirm && (
            <VText type="l5" bold color="primaryA">
              {translate('fiat_withdrawal_confirm_account')}
            </VText>
          )}
        </View>
        {active && <Icon icon="tick" size={20} color="primaryA" />}
      </Pressable>
      <DeleteAccount account={`${bankName} ${bankAccountNumber}`} handleDelete={props.handleDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  chosen: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  words: { flex: 1, gap: 2 },
});
