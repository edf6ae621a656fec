import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { EndInvestment } from '../EndInvestment';
import { InvestmentStatusLabel } from '../InvestmentStatusLabel';
import type { InvestmentRecord } from '../records';
import { selectIsEnding } from '../slice';

interface Props {
  investment: InvestmentRecord;
  /** Opens the limits at which it closes by itself. */
  onSetLimits(): void;
}

/** What can be done with an investment now; of one that nothing can be done with, how it stands. */
export function ActionButtonOrStatus({ investment, onSetLimits }: Props) {
  const { ref, status } = investment;
  const isEnding = useSelector((state: RootState) => selectIsEnding(state, ref));
  if (status !== 'awaiting' && status !== 'started')
    return <InvestmentStatusLabel status={status} isEnding={isEnding} />;
  return (
    <View style={styles.actions}>
      {status === 'started' && (
        <Button
          type="light"
          size="small"
          disabled={isEnding}
          title={translate('investment_set_limits')}
          onPress={onSetLimits}
        />
      )}
      <EndInvestment size="small" investment={investment} />
    </View>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, maxWidth: '100%' } });
