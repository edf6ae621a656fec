/*
 * Draws a row that shows or hides page rows below it. A press on the row only flips the local
 * state; going somewhere is left to each PageNavItem.
 */
import { useState } from 'react';
import { Collapse } from '@/ui/classic/Collapse';
import { Icon } from '@/ui/classic/Icon';
import { isBuilt } from '../../router/pages';
import { NavItem, type NavItemProps } from './NavItem';
import { PageNavItem, type PageNavItemProps } from './PageNavItem';

/** A page below the row. */
interface SubItem extends Omit<PageNavItemProps, 'sub'> {
  /**
   * Serves as the React key and is not passed on, so it must be unique within one list.
   */
  name: string;
}

interface Props extends Pick<NavItemProps, 'testID' | 'icon' | 'text'> {
  items: SubItem[];
}

/** A row that opens and closes the rows below it. */
export function CollapsibleNavItem({ items, ...row }: Props) {
  const [isOpen, setOpen] = useState(false);
  // PageNavItem draws nothing for a page that is not built, so without this check the row could
  // open onto nothing. An empty list ends here too. It must stay below useState, as hooks have to
  // run on every render.
  if (!items.some(({ to }) => isBuilt(to.type, to.payload))) return null;
  return (
    <>
      <NavItem
        {...row}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        extra={isOpen ? <Icon icon="up-dir" size={24} color="primaryA" /> : <Icon icon="down-dir" size={24} />}
      />
      <Collapse open={isOpen}>
        {items.map(({ name, ...item }) => (
          <PageNavItem key={name} {...item} sub />
        ))}
      </Collapse>
    </>
  );
}
