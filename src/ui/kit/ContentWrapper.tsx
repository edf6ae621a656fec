import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

export interface ContentWrapperProps {
  centered?: boolean;
  /** "visible" leaves the content as it is. */
  overflow?: 'visible';
  children?: ReactNode;
}

/** The room of a modal on the screen: what is higher than the screen can be scrolled. */
export const ContentWrapper = ({ centered, overflow, children }: ContentWrapperProps) =>
  overflow === 'visible' ? (
    children
  ) : (
    <ScrollView
      automaticallyAdjustContentInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, centered ? styles.centered : styles.top]}
    >
      {children}
    </ScrollView>
  );

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  centered: { justifyContent: 'center' },
  top: { paddingTop: 32 },
});
