/*
 * Lays one step of instructions out on a `VerificationPage`, with a single button that leads on
 * and a way to reach support. `isReadyInstructionStep` decides the rest: the first step shows the
 * step marks, the ready step shows a way back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import ContactSupportContainer from '../../../contact-support';
import { VerificationPage } from '../../../VerificationPage';

interface LayoutProps {
  title: string;
  subTitle: string;
  submitText: string;
  submitTestID?: string;
  onClick(): void;
  /**
   * Passed on only in the ready step; on the first step it is dropped even when it is given.
   */
  onBack?(): void;
  /** The last one before the camera opens. */
  isReadyInstructionStep?: boolean;
  children?: ReactNode;
}

/** What to know before the check at Sumsub: one step of two. */
export const Layout = ({
  title,
  subTitle,
  submitText,
  submitTestID,
  onClick,
  onBack,
  isReadyInstructionStep = false,
  children,
}: LayoutProps) => (
  <VerificationPage
    title={title}
    description={subTitle}
    onBack={isReadyInstructionStep ? onBack : undefined}
    nextStep={<Button fullWidth testID={submitTestID} title={submitText} onPress={onClick} />}
    help={<ContactSupportContainer />}
  >
    {!isReadyInstructionStep && <StepMarks />}
    {children}
  </VerificationPage>
);

/**
 * The first bar is fixed as the coloured one, which fits because the marks appear on the first
 * step alone. Screen readers skip them, as they carry no text.
 */
const StepMarks = () => (
  <View aria-hidden style={styles.marks}>
    <View style={[styles.mark, { backgroundColor: COLORS.primaryA }]} />
    <View style={[styles.mark, { backgroundColor: COLORS.gray200 }]} />
  </View>
);

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: 8 },
  mark: { flexGrow: 1, height: 4, borderRadius: 2 },
});
