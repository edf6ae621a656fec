/*
 * Draws one row of the list: icon, bank name, masked number and status, all inside one link to the
 * account. The renewal notice sits below, outside the pressable line, so that using it doesn't
 * also open the account.
 */
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';
import { DEFAULT_BANK_ICON, getBankIcon } from '../../bankIcon';
import { maskedNumber } from '../accountNumber';
import type { P2pBankingClient } from '../records';
import { AccountStatus } from './AccountStatus';
import { RenewalNotice } from './RenewalNotice';

/** An account of the list; a press opens all about it. */
export function P2pBankingClientListItem({ account }: { account: P2pBankingClient }) {
  // The number can be an empty text, and then its line is dropped. Otherwise only the last four
  // digits show: 12345 becomes ****2345.
  const { id, bank_name, bank_account_number: number } = account;
  const link = usePageLink({ type: 'root.p2pBanking', payload: { id } });
  // The icon's name is derived from the bank's, so "My Bank" looks for `bank-my-bank`, with
  // `DEFAULT_BANK_ICON` as the fallback.
  return (
    <View style={styles.item}>
      <PressableComponent {...link} hoverEffect style={styles.line} testID={`p2p-banking-client-link-${id}`}>
        <Icon icon={getBankIcon(bank_name)} defaultIcon={DEFAULT_BANK_ICON} size={28} />
        <View testID="account-title" style={styles.words}>
          <VText bold>{bank_name}</VText>
          {number !== '' && (
            <VText testID="account-number" color="text600">
              {maskedNumber(number)}
            </VText>
          )}
        </View>
        <View>
          <AccountStatus account={account} />
        </View>
      </PressableComponent>
      <RenewalNotice account={account} />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8, paddingTop: 12, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1 },
});
