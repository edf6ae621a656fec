/*
 * Gives menu rows their common surface and padding, and hands onClick to Surface as onPress; a row
 * without onClick gets no hover colour.
 */
import { StyleSheet } from 'react-native';
import { Surface, type SurfaceProps } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';

export interface NavItemFrameProps extends Omit<SurfaceProps, 'onPress' | 'style'> {
  onClick?: SurfaceProps['onPress'];
  /** Belongs to the row above it. */
  sub?: boolean;
}

/** One row of the menu. */
export const NavItemFrame = ({ onClick, sub, ...frame }: NavItemFrameProps) => (
  <Surface
    {...frame}
    onPress={onClick}
    hoverColor={onClick && COLORS.violettwo50}
    style={[styles.frame, sub && styles.sub]}
  />
);

/**
 * With sub, only the left padding changes, from 16 to 24; the right side stays at 16.
 */
const styles = StyleSheet.create({
  frame: { paddingVertical: 14, paddingHorizontal: 16 },
  sub: { paddingLeft: 24 },
});
