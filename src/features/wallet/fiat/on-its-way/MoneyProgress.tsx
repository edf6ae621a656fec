import { StyleSheet, View } from 'react-native';
import { onThisDevice } from '@/core/clock';
import { COLORS } from '@/ui/kit/config/colors';
import { ProcessingCounter } from '@/ui/shared/ProcessingCounter';
import { StepWizard, type StepWizardProps } from '@/ui/shared/StepWizard';

interface MoneyProgressProps extends Pick<StepWizardProps, 'step' | 'end' | 'stepList'> {
  /** What the time below is for. */
  label: string;
  /** Unix seconds; nothing where the time no longer matters. */
  since?: number;
}

/** How far the money has come, and how long that has taken. */
export const MoneyProgress = ({ label, since, ...steps }: MoneyProgressProps) => (
  <View style={styles.card}>
    {since !== undefined && <ProcessingCounter showTimer label={label} timer={onThisDevice(since * 1000) / 1000} />}
    <StepWizard {...steps} />
  </View>
);

const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white },
});
