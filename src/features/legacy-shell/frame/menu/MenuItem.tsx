/*
 * Draws one pressable line from its props alone: indent, optional icon, title, then up to two
 * tags. It holds no state and reads no store, so the caller supplies the colours and the press
 * handler. The indent is text from renderOffsetLevel in an element hidden from screen readers,
 * which therefore hear the title without the blanks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TouchableView } from '@/ui/base/TouchableView';
import { SvgIcon } from '../../core/SvgIcon';
import { renderOffsetLevel } from './rows';

export interface MenuColors {
  /**
   * Fills the row until isActive is set; then active takes its place, and the title becomes
   * bolder.
   */
  background: string;
  active: string;
  text: string;
}

interface Props {
  title: string;
  iconName?: string;
  onPress: () => void;
  isActive?: boolean;
  /**
   * Depth in the menu, 0 when left out. The indent has 4 * level + 2 blanks: six at level 1, ten
   * at level 2, none at 0.
   */
  level?: number;
  isNew?: boolean;
  appTextBox?: string;
  colors: MenuColors;
}

/** A line of the side menu that can be pressed. */
export function MenuItem({ title, iconName, onPress, isActive, level = 0, isNew, appTextBox, colors }: Props) {
  const { text: color, background, active } = colors;
  return (
    <TouchableView
      role="button"
      aria-selected={!!isActive}
      onPress={onPress}
      style={[styles.row, { backgroundColor: isActive ? active : background }]}
    >
      <Text aria-hidden>{renderOffsetLevel(level)}</Text>
      {iconName && <SvgIcon name={iconName} width={16} height={16} color={color} />}
      <Text style={[styles.title, { color }, isActive && styles.active]}>{title}</Text>
      {appTextBox && <Tag text={appTextBox} />}
      {isNew && <Tag text="New" />}
    </TouchableView>
  );
}

const Tag = ({ text }: { text: string }) => (
  <View style={styles.tag}>
    <Text style={styles.tagText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
  active: { fontWeight: '600' },
  tag: { borderRadius: 4, paddingHorizontal: 6, backgroundColor: '#FFFFFF' },
  tagText: { fontSize: 12, lineHeight: 18, color: '#1D1627' },
});
