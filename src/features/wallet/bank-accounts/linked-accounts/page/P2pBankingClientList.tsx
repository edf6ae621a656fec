/*
 * Lists the linked accounts below an intro and offers to link another. Without accounts it shows
 * an empty box, and the button turns from light to primary, as adding one is then the main thing
 * to do. Pressing it goes to `root.p2pBankingCreate`. Nothing is fetched here: the accounts come
 * from the parent, in the order in which they are shown.
 */
import { StyleSheet } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import type { P2pBankingClient } from '../records';
import { P2pBankingClientListItem } from './P2pBankingClientListItem';

/** All linked accounts, and the way to link another. */
export function P2pBankingClientList({ accounts }: { accounts: P2pBankingClient[] }) {
  const stateGo = useStateGo();
  return (
    <Card style={styles.list}>
      <VText color="text600">{translate('p2p_banking_intro')}</VText>
      {accounts.map(account => (
        <P2pBankingClientListItem key={account.id} account={account} />
      ))}
      {accounts.length === 0 && <EmptyBox title={translate('p2p_banking_none')} />}
      <Button
        size="small"
        style={styles.button}
        type={accounts.length === 0 ? 'primary' : 'light'}
        title={translate('p2p_banking_add_bank_account_title')}
        onPress={() => stateGo({ type: 'root.p2pBankingCreate', payload: { action: 'create' } })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 }, button: { alignSelf: 'flex-start' } });
