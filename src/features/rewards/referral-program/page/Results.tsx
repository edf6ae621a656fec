/*
 * Shows a card with the sum, the facts handed in as children, and a button that leads to the list
 * of friends. The card is wrapped in withSimpleLoading, which is given a skeleton of four rows to
 * stand in for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Skeleton, withSimpleLoading } from '@/ui/shared';
import { Facts } from '@/ui/shared/Facts';

/**
 * The sum comes as finished text: whoever renders the card has already formatted it and added the
 * coin.
 */
interface Props {
  earned: string;
  children: ReactNode;
}

/** The sum first, then the friends behind it. */
export const Results = withSimpleLoading(
  function Results({ earned, children }: Props) {
    const dispatch = useDispatch();
    const showFriends = () => void dispatch(stateGo({ type: 'root.referral_program.friends_and_earning_list' }));
    return (
      <Card size="xl" testID="referral-results" style={styles.card}>
        <VText color="text500">{translate('referral_earned')}</VText>
        <VText type="d4">{earned}</VText>
        <Facts>{children}</Facts>
        <Button type="light" title={translate('referral_show_friends')} onPress={showFriends} />
      </Card>
    );
  },
  { skeleton: <Skeleton rows={4} /> },
);

const styles = StyleSheet.create({ card: { gap: 8 } });
