import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BaseModal } from '../base/modal/BaseModal';
import type { ModalSize } from '../base/props';

export interface VModalProps {
  open?: boolean;
  onClose?: () => void;
  size?: ModalSize;
  /** A press beside the modal closes it. */
  backdropClose?: boolean;
  scroll?: boolean;
  /** At the top of the screen instead of its middle. */
  top?: boolean;
  /** What a screen reader calls it when it has no title. */
  label?: string;
  testID?: string;
  children?: ReactNode;
}

const WIDTHS = { sm: 400, md: 560, lg: 800, auto: 'content' } as const;

/** A modal that is open for as long as its caller says so. */
export const VModal = ({
  open = false,
  onClose,
  size = 'md',
  backdropClose,
  scroll,
  top,
  label,
  testID,
  children,
}: VModalProps) => (
  <BaseModal
    isOpen={open}
    onClose={onClose}
    closesOutside={backdropClose}
    place={top ? 'top' : 'middle'}
    width={WIDTHS[size]}
    label={label}
    testID={testID}
  >
    {scroll ? (
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
        {children}
      </ScrollView>
    ) : (
      children
    )}
  </BaseModal>
);

const styles = StyleSheet.create({ content: { flexGrow: 0, flexShrink: 1 } });
