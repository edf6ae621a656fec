import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import type { TextKey } from '@/i18n/words';
import { COLORS } from '../kit/config/colors';
import { Icon } from '../kit/Icon';
import { VText } from '../kit/VText';

/** One step on a way. */
export interface WizardStep {
  /** Its place in the list, counted from 0. */
  activeValue: number;
  /** Translation key of its title. */
  stepName: TextKey;
  /** The title itself, where the key needs more than itself. */
  translatedStepName?: string;
  testID: string;
}

export interface StepWizardProps {
  /** The `activeValue` of the step that is on. */
  step: number;
  stepList: readonly WizardStep[];
  /** How it ended, when nothing moves any more. */
  end?: 'done' | 'stopped';
  /** Only the step that is on says what it is: for long names. */
  showStepByStep?: boolean;
  nonBackground?: boolean;
}

const MARK = 28;

/** Where somebody is on a way of several steps, each with its name. */
export const StepWizard = ({ step, stepList, end, showStepByStep, nonBackground }: StepWizardProps) => (
  <View testID="step-wizard" role="list" style={[styles.wizard, !nonBackground && styles.background]}>
    {stepList.map(({ activeValue, stepName, translatedStepName, testID }, index) => {
      const isCurrent = activeValue === step;
      const isPassed = activeValue < step || (isCurrent && end === 'done');
      const isStopped = isCurrent && end === 'stopped';
      return (
        <View
          key={testID}
          testID={testID}
          role="listitem"
          aria-current={isCurrent ? 'step' : undefined}
          style={styles.step}
        >
          {index > 0 && <View style={[styles.line, activeValue <= step && styles.passedLine]} />}
          <View
            style={[
              styles.mark,
              isCurrent && styles.currentMark,
              isPassed && styles.passedMark,
              isStopped && styles.stoppedMark,
            ]}
          >
            {isPassed || isStopped ? (
              <Icon name={isPassed ? 'check' : 'close'} size={16} color="white" />
            ) : (
              <VText type="l4" bold color={isCurrent ? 'white' : 'text600'} selectable={false}>
                {index + 1}
              </VText>
            )}
          </View>
          {(!showStepByStep || isCurrent) && (
            <VText type="l5" bold={isCurrent} color={isCurrent ? 'text900' : 'text500'} align="center">
              {translatedStepName ?? translate(stepName)}
            </VText>
          )}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  wizard: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 8 },
  background: { backgroundColor: COLORS.white },
  step: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray200,
  },
  currentMark: { backgroundColor: COLORS.primaryA },
  passedMark: { backgroundColor: COLORS.green500 },
  stoppedMark: { backgroundColor: COLORS.gray600 },
  // From the mark before to this one.
  line: {
    position: 'absolute',
    top: MARK / 2 - 1,
    left: '-50%',
    right: '50%',
    height: 2,
    marginHorizontal: MARK / 2 + 6,
    backgroundColor: COLORS.gray200,
  },
  passedLine: { backgroundColor: COLORS.green500 },
});
