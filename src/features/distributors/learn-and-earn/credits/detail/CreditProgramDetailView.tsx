/*
 * Stacks the balance, a button to the swap page and the list of spent points. The balance is read
 * from the session, so it follows a swap as soon as the routine updates the user. The list comes
 * from the container and has its own loading, failed and empty states.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectCurrentCreditBalance } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { type CreditListProps, CreditsList } from '../CreditsList';
import { PointsCard } from './PointsCard';

/** The user's points, the way to swap them, and what they were swapped for. */
export function CreditProgramDetailView(credits: CreditListProps) {
  const stateGo = useStateGo();
  // No balance counts as 0, so the card has a number to show.
  const points = useSelector(selectCurrentCreditBalance) ?? 0;
  // The way back names the group 'credits', so that the user returns to the points and not just to
  // the distributors' page. In the list a credit of 50 reads "Points: -50".
  return (
    <ContainerCompact testID="credit-program-detail">
      <PageHead title={translate('credit_own_points')} back={{ type: 'root.mlm', payload: { group: 'credits' } }} />
      <View style={styles.page}>
        <PointsCard points={points} />
        <Button
          fullWidth
          title={translate('credit_user_exchange_points_for_kovra')}
          onPress={() => stateGo({ type: 'root.mlmCreditProgramSwap' })}
        />
        <VText type="h4" heading={2}>
          {translate('credit_spent_points')}
        </VText>
        <CreditsList {...credits} sign="-" none={translate('credit_none_spent')} />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 } });
