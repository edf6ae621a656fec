/*
 * Draws one section of the settings as a card with a heading and a link for each item. An item's
 * state, worked out by stateOf, serves both as the link's target and as the measure of whether its
 * page is the open one.
 */
import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { useLocationType } from '@/navigation';
import { useHover } from '@/ui/base/useHover';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { type SettingItem, type SettingsSection, stateOf } from './sections';

/** Settings that belong together, each a link to its page. */
export const SectionCard = ({ section: { name, heading, items } }: { section: SettingsSection }) => (
  <Card testID={`${name}-section`} size="sm">
    <VText type="h6" heading={2} style={styles.heading}>
      {translate(heading)}
    </VText>
    {items.map(item => (
      <ItemLink key={item.name} item={item} />
    ))}
  </Card>
);

/**
 * A component of its own because it calls hooks, which can't run inside the map over items.
 */
function ItemLink({ item }: { item: SettingItem }) {
  const state = stateOf(item);
  // Holds only for the exact state: a page whose type differs from the item's leaves it unmarked.
  const isOpen = useLocationType() === state;
  const [hover, isHovered] = useHover();
  // Later styles win, so an open item keeps its violet background even under the pointer. Screen
  // readers learn the same from aria-current, which is left out for the other items.
  return (
    <Pressable
      {...usePageLink({ type: state })}
      {...hover}
      testID={item.name}
      aria-current={isOpen ? 'page' : undefined}
      style={[styles.item, isHovered && styles.hovered, isOpen && styles.open]}
    >
      <VText bold={isOpen} color={isOpen ? 'violet700' : 'text800'} selectable={false} style={styles.label}>
        {translate(item.label)}
      </VText>
      <Icon name="right-open" size={16} color={isOpen ? 'violet700' : 'text500'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 8, paddingVertical: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 8, borderRadius: 4 },
  hovered: { backgroundColor: COLORS.gray50 },
  open: { backgroundColor: COLORS.violet50 },
  label: { flex: 1 },
});
