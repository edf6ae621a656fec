/*
 * Shows the form that swaps points. The amount lives here as text, typed or filled in by the quick
 * buttons, and from it follow the problem, the KOVRA to be had and the button's title. Submitting
 * hands it to the container; the outcome comes back as `status`, and a success empties the field.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Amount, formatNumber, withPrecision } from '@/core/amounts';
import { useUpdate } from '@/core/hooks';
import { selectCurrentCreditBalance } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { KovraForPoints } from './KovraForPoints';
import { QuickActions } from './QuickActions';
import { useSwapProblem } from './useSwapProblem';

interface Props {
  status?: 'success' | 'error';
  loading: boolean;
  /**
   * Gets the text of the field; the routine makes a number of it.
   */
  handleSwapCredits(amount: string): void;
}

/** Turns whole points into KOVRA. */
export function CreditProgramSwapView({ status, loading, handleSwapCredits }: Props) {
  // May be undefined; the hook and the quick buttons below both take that as 0.
  const credit = useSelector(selectCurrentCreditBalance);
  // Text rather than a number, so that an empty field can be told from 0.
  const [amount, setAmount] = useState('');
  // Half of 101 arrives as 50.5 and goes in as '50'.
  const setCreditValue = (value: Amount) => setAmount(`${withPrecision(value, 0)}`);
  // Worked out on each render, so a reloaded balance is judged too: 1500 turns into too many once
  // 400 are left.
  const problem = useSwapProblem(amount, credit);
  // An earlier visit's swap says nothing about what stands in the field now.
  useUpdate(() => {
    // An error keeps the amount, so the user can try again without typing.
    if (status === 'success') setAmount('');
  }, [status]);
  // An empty field counts as too few points, but `amount && problem` keeps that quiet until
  // something is typed; the button is disabled meanwhile. The input is locked while a swap runs.
  return (
    <ContainerCompact testID="credit-program-swap">
      <PageHead
        title={translate('credit_user_exchange_points_for_kovra')}
        back={{ type: 'root.mlmCreditProgramDetail' }}
      />
      <View style={styles.page}>
        <Card style={styles.form}>
          <NumberFormatInput
            name="credits"
            size="lg"
            label={translate('credit_points_to_swap')}
            right={<VText bold>{translate('credit_user_points')}</VText>}
            maxPrecision={0}
            value={amount}
            error={amount && problem}
            disabled={loading}
            onChangeText={setAmount}
          />
          <QuickActions credit={credit} setCreditValue={setCreditValue} />
          <KovraForPoints points={amount} />
          <Button
            fullWidth
            takesEnter
            title={amount ? translate('credit_swap_points', { points: formatNumber(amount) }) : translate('redeem')}
            disabled={!amount || Boolean(problem)}
            loading={loading}
            onPress={() => handleSwapCredits(amount)}
          />
        </Card>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 }, form: { gap: 16 } });
