/*
 * Nests two views around its children, a grey one outside and a white one inside. The grey shows
 * beside the round corners and in the gap that marginTop opens above the sheet.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorValue } from '@/ui/base/palette';
import { COLORS } from '@/ui/kit/config/colors';

export interface CurvedViewProps {
  children?: ReactNode;
  marginTop?: number;
}

/** A white sheet with round upper corners, on the ground of the page. */
export const CurvedView = memo(({ children, marginTop = 0 }: CurvedViewProps) => (
  <View style={styles.ground}>
    <View style={[styles.sheet, { marginTop }]}>{children}</View>
  </View>
));

/**
 * Both views grow, so the white reaches down even when the children are short.
 */
const styles = StyleSheet.create({
  ground: { flexGrow: 1, backgroundColor: colorValue('gray-lighter') },
  sheet: { flexGrow: 1, borderTopLeftRadius: 13, borderTopRightRadius: 13, backgroundColor: COLORS.white },
});
