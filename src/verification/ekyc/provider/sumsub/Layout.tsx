/*
 * Lays out an instruction step as a card with title, subtitle, optional children and the buttons
 * that lead on. Where the buttons go depends on useHasNextStepBar: with a bar they are handed to
 * PageWithNextStep, otherwise they stand at the end of the card. isReadyInstructionStep tells the
 * two steps apart: the first shows the progress marks and no way back, the second can show a way
 * back and has no marks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';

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
export function Layout({ title, subTitle, isReadyInstructionStep = false, children, ...ways }: LayoutProps) {
  const hasBar = useHasNextStepBar();
  // onBack is taken out of the remaining props so that it reaches Ways only on the ready step;
  // given on the first step, it has no effect.
  const { onBack, ...next } = ways;
  // Built once and placed in just one of two spots below, since both conditions test hasBar.
  const nextStep = <Ways {...next} onBack={isReadyInstructionStep ? onBack : undefined} />;
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact>
        <View style={styles.page}>
          <Card style={styles.step}>
            {!isReadyInstructionStep && <StepMarks />}
            <View role="heading" aria-level={1}>
              <VText type="h5" align="center">
                {title.toUpperCase()}
              </VText>
            </View>
            <VText align="center">{subTitle}</VText>
            {children}
            {!hasBar && nextStep}
          </Card>
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

/**
 * Marks the first of two steps: the left bar is coloured, the right one grey. It is hidden from
 * screen readers, as it carries no words.
 */
const StepMarks = () => (
  <View aria-hidden style={styles.marks}>
    <View style={[styles.mark, { backgroundColor: COLORS.primaryA }]} />
    <View style={[styles.mark, { backgroundColor: COLORS.gray200 }]} />
  </View>
);

const Ways = ({
  submitText,
  submitTestID,
  onClick,
  onBack,
}: Pick<LayoutProps, 'submitText' | 'submitTestID' | 'onClick' | 'onBack'>) => (
  <View style={styles.ways}>
    {onBack && (
      <Button
        type="text"
        left={<Icon name="left-arrow" size={20} color="primaryA" />}
        title={translate('back')}
        onPress={onBack}
      />
    )}
    <View style={styles.next}>
      <Button fullWidth testID={submitTestID} title={submitText} onPress={onClick} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingTop: 12 },
  step: { gap: 16 },
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  mark: { width: 32, height: 4, borderRadius: 2 },
  ways: { flexDirection: 'row', gap: 12 },
  next: { flexGrow: 1 },
});
