import type { MenuItem } from '../../../menus/records';
import { CollapsibleNavItem } from '../CollapsibleNavItem';
import type { EntryProps } from './record';

interface Props extends EntryProps {
  category?: MenuItem;
  icon: string;
}

/** A heading of the exchange's menu, which is a dropdown in a wide window. */
export const CategoryNavItem = ({ category, icon, onClick }: Props) =>
  category && (
    <CollapsibleNavItem
      icon={icon}
      text={category.text}
      items={(category.items ?? []).flatMap(({ id = '', text, desktopIcon, isNew, sref, srefPayload }) =>
        typeof sref === 'string'
          ? [{ name: id, text, icon: desktopIcon, isNew, to: { type: sref, payload: srefPayload }, onClick }]
          : [],
      )}
    />
  );
