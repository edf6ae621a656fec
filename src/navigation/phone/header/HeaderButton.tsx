import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  testID: string;
  /** What it does, for people who do not see the icon. */
  label: string;
  onPress: () => void;
  style?: ViewStyle;
  children: ReactNode;
}

/** An icon in the header, as large as a finger needs. */
export const HeaderButton = ({ testID, label, onPress, style, children }: Props) => (
  <Pressable testID={testID} role="button" accessibilityLabel={label} onPress={onPress} style={[styles.target, style]}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
