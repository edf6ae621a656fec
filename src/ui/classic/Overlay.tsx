import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../kit/config/colors';

export interface OverlayProps {
  /** Laid over the children while `show`. */
  content: ReactNode;
  show?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Lays a message over a part of the screen that can't be used yet. */
export const Overlay = ({ content, show = false, testID, children }: OverlayProps) =>
  show ? (
    <View>
      <View aria-hidden pointerEvents="none" style={styles.behind}>
        {children}
      </View>
      <View testID={testID} style={styles.panel}>
        <View style={styles.content}>{content}</View>
      </View>
    </View>
  ) : (
    children
  );

const styles = StyleSheet.create({
  behind: { position: 'absolute', top: 0, left: 0, right: 0 },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    borderRadius: 4,
    backgroundColor: 'rgba(39, 42, 43, 0.5)',
  },
  content: { padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
