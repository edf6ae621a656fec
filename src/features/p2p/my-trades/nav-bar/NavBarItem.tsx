/*
 * Draws one entry of the navigation row as a pressable link with an icon and, unless noTitle is
 * set, its title. The open entry gets its own icon, bold text and aria-current. Without an
 * activeIcon it keeps the usual one.
 */
import type { RefObject } from 'react';
import { Pressable, type ScrollView, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/navigation';
import { Icon } from '@/ui/kit/Icon';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { NavBarEntry } from './navBarItems';
import { useShownInRow } from './useShownInRow';

interface NavBarItemProps extends NavBarEntry {
  payload: RouteAction;
  row: RefObject<ScrollView | null>;
  /**
   * The gap is drawn in front of an entry, so the first one goes without.
   */
  isFirst?: boolean;
  /** Shows the icon alone. */
  noTitle?: boolean;
  testID?: string;
  onClick?(item: { id: string }): void;
}

/**
 * The title is also the aria-label, so an entry that shows its icon alone still has a name for
 * screen readers.
 */
export function NavBarItem({
  id,
  title,
  icon,
  activeIcon = icon,
  isActive,
  payload,
  row,
  isFirst,
  noTitle,
  testID,
  onClick,
}: NavBarItemProps) {
  // Spread first on the Pressable, so the props written after it win over any of the same name.
  const link = usePageLink(payload, () => onClick?.({ id }));
  const onLayout = useShownInRow(row, isActive);
  return (
    <>
      {!isFirst && <Space horizontal size="6x" />}
      <Pressable
        {...link}
        testID={testID}
        aria-label={title}
        aria-current={isActive ? 'page' : undefined}
        onLayout={onLayout}
        style={styles.item}
      >
        <Icon name={isActive ? activeIcon : icon} size={20} color="violet900" />
        {!noTitle && (
          <>
            <Space horizontal size="2x" />
            <VText type="l4" bold={isActive} color={isActive ? 'purple' : 'violet900'} selectable={false}>
              {title}
            </VText>
          </>
        )}
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs.
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 44, minWidth: 44 },
});
