/*
 * Draws the frame that results share with and without a campaign: the sum earned, the facts handed
 * in as children and a button to the list of friends. `earned` must come as finished text, since
 * nothing is formatted here.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';

/** The sum first, then the friends behind it. */
export function Results({ earned, children }: { earned: string; children: ReactNode }) {
  const dispatch = useDispatch();
  // `void` drops what `dispatch` returns, so the button's handler gives nothing back.
  const showFriends = () => void dispatch(stateGo({ type: 'root.referral_program.friends_and_earning_list' }));
  return (
    <Card size="xl" testID="referral-results" style={styles.card}>
      <VText color="text500">{translate('referral_earned')}</VText>
      <VText type="h2">{earned}</VText>
      <Facts>{children}</Facts>
      <Button type="light" title={translate('referral_show_friends')} onPress={showFriends} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
