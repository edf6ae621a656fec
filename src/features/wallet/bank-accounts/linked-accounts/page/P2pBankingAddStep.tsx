/*
 * Lets the user pick one of the banks on offer, shows the terms and starts the linking. The choice
 * is kept in the store slice, so the radio buttons, the button's title and the request all read
 * the same value. The button appears once a bank is chosen and shows as loading while `isWorking`
 * is set.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { P2pBankingClient } from '../records';
import { addP2pBankingClient, setAddingP2pBankName } from './actions';
import { p2pBankingClientsSlice } from './slice';

/** What somebody agrees to, before the bank asks them. */
const terms = [
  ['eye', 'p2p_banking_we_see'],
  ['shield', 'p2p_banking_we_cannot'],
  ['clock', 'p2p_banking_it_ends'],
] as const;

/** Chooses a bank, says what it will be asked, and leads there. */
export function P2pBankingAddStep({ accounts }: { accounts: P2pBankingClient[] }) {
  const dispatch = useDispatch();
  // The banks on offer come with the user's record. Without a user or without the field the list
  // is empty, which leads to the same box as when all banks are linked.
  const { p2p_banking_names = [] } = useCurrentUser() ?? {};
  const { addingP2pBankName: chosen, isWorking } = useSelector(p2pBankingClientsSlice.select);
  // Clears the choice when the step is left: the store outlives the component and would otherwise
  // show the old bank at the next visit.
  useEffect(() => () => void dispatch(setAddingP2pBankName(null)), [dispatch]);

  // An account rules out its bank only while `otp_activated` is set. With two banks on offer and
  // one inactive account at the first, both can still be chosen.
  const isLinked = (bank: string) => accounts.some(one => one.bank_name === bank && one.otp_activated);
  const banks = p2p_banking_names.filter(bank => !isLinked(bank));
  if (banks.length === 0)
    return (
      <Card>
        <EmptyBox title={translate('p2p_banking_all_linked')} />
      </Card>
    );
  return (
    <Card style={styles.card}>
      <VText color="text600">{translate('p2p_banking_add_bank_notice')}</VText>
      <View role="radiogroup">
        {banks.map(bank => (
          <Radio
            key={bank}
            value={bank}
            label={bank}
            selected={bank === chosen}
            onClick={() => dispatch(setAddingP2pBankName(bank))}
          />
        ))}
      </View>
      <View style={styles.terms}>
        {terms.map(([icon, text]) => (
          <View key={text} style={styles.term}>
            <Icon name={icon} size={18} color="primaryA" />
            <VText style={styles.words}>{translate(text)}</VText>
          </View>
        ))}
      </View>
      {chosen && (
        <Button
          title={translate('p2p_banking_go_to_bank', { bankName: chosen })}
          loading={isWorking}
          onPress={() => dispatch(addP2pBankingClient({ bank_name: chosen }))}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  terms: { gap: 8 },
  term: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
