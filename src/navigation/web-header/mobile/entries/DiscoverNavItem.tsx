/*
 * Puts the left and right items of the wide window's panel into one collapsible row, the left ones
 * first. An item is dropped only when visible is exactly false; one that leaves it undefined
 * stays.
 */
import { translate } from '@/i18n';
import { useMoreMenuItems } from '../../menu/useMoreMenuItems';
import { CollapsibleNavItem } from '../CollapsibleNavItem';
import type { EntryProps } from './record';

/** What has a panel of its own in a wide window. */
export function DiscoverNavItem({ onClick }: EntryProps) {
  const { leftItems, rightItems } = useMoreMenuItems();
  return (
    <CollapsibleNavItem
      icon="menu-more"
      text={translate('discover')}
      items={[...leftItems, ...rightItems]
        .filter(({ visible }) => visible !== false)
        .map(({ name, icon, text, isNew, stateGo }) => ({ name, icon, text, isNew, to: stateGo, onClick }))}
    />
  );
}
