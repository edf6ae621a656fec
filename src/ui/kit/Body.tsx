import type { ReactNode } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface BodyProps {
  style?: StyleProp<ViewStyle>;
  scroll?: boolean;
  /** Fills its parent. */
  fixedHeight?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** What a modal holds between its title and its buttons. */
export const Body = ({ style, scroll, fixedHeight, testID, children }: BodyProps) =>
  scroll ? (
    <ScrollView
      testID={testID}
      keyboardShouldPersistTaps="handled"
      style={fixedHeight ? styles.fill : styles.fit}
      contentContainerStyle={style}
    >
      {/* A press that moves becomes a scroll, also where nothing is to be pressed. To screen readers it is not there. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.plain}>
        {children}
      </Pressable>
    </ScrollView>
  ) : (
    <View testID={testID} style={[fixedHeight && styles.fill, style]}>
      {children}
    </View>
  );

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fit: { flexGrow: 0, flexShrink: 1 },
  plain: { cursor: 'auto' },
});
