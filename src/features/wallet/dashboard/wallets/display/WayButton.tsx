import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyColor } from '@/ui/base/palette';
import { Button, type ButtonProps, Icon, useLgScreen } from '@/ui/kit';

interface Props extends Pick<ButtonProps, 'title' | 'disabled' | 'isMenuOpen' | 'onPress' | 'testID'> {
  icon: string;
  type?: 'primary' | 'light';
  /** On a dark ground. */
  color?: AnyColor;
  backgroundColor?: AnyColor;
}

/** One thing to do with money. Where there is little room its icon is above the words. */
export function WayButton({ icon, type = 'light', color = COLOR[type], ...button }: Props) {
  const isWide = useLgScreen();
  return (
    <Button
      {...button}
      type={type}
      size="small"
      fullWidth
      paddingHorizontal={isWide ? '3x' : '1x'}
      titleProps={{ type: isWide ? 'l3' : 'l4', color }}
      left={<Icon name={icon} size={20} color={button.disabled ? 'text500' : color} />}
      style={isWide ? styles.wide : styles.narrow}
    />
  );
}

/** They stand side by side, all as wide while their words allow it. */
export const Ways = ({ children }: { children: ReactNode }) => (
  <View style={styles.ways}>{Children.map(children, way => way && <View style={styles.way}>{way}</View>)}</View>
);

const COLOR = { primary: 'white', light: 'primaryA' } as const;

const styles = StyleSheet.create({
  wide: { minHeight: 48 },
  narrow: { flexDirection: 'column', gap: 4, minHeight: 60 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  way: { flexGrow: 1, minWidth: '20%' },
});
