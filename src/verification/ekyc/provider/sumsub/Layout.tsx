import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface LayoutProps {
  title: string;
  subTitle: string;
  submitText: string;
  submitTestID?: string;
  onClick(): void;
  onBack?(): void;
  /** The last one before the camera opens. */
  isReadyInstructionStep?: boolean;
  children?: ReactNode;
}

/** What to know before the check at Sumsub: one step of two. */
export function Layout({
  title,
  subTitle,
  submitText,
  submitTestID,
  onClick,
  onBack,
  isReadyInstructionStep = false,
  children,
}: LayoutProps) {
  return (
    <View style={styles.step}>
      {!isReadyInstructionStep && <StepMarks />}
      <View role="heading" aria-level={2} style={styles.title}>
        <VText type="h5" align="center">
          {title.toUpperCase()}
        </VText>
      </View>
      <VText align="center">{subTitle}</VText>
      {children}
      <View style={styles.ways}>
        {isReadyInstructionStep && (
          <Button
            type="text"
            left={<Icon name="left-arrow" size={20} color="primaryA" />}
            title={translate('back')}
            onPress={onBack}
          />
        )}
        <Button wider testID={submitTestID} title={submitText} onPress={onClick} />
      </View>
    </View>
  );
}

const StepMarks = () => (
  <View aria-hidden style={styles.marks}>
    <View style={[styles.mark, { backgroundColor: COLORS.primaryA }]} />
    <View style={[styles.mark, { backgroundColor: COLORS.gray200 }]} />
  </View>
);

const styles = StyleSheet.create({
  step: { alignItems: 'center', gap: 16 },
  title: { alignSelf: 'stretch' },
  marks: { flexDirection: 'row', gap: 8 },
  mark: { width: 32, height: 4, borderRadius: 2 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
