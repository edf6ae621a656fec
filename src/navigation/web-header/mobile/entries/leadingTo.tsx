import type { RouteAction } from '@/core/location/records';
import type { NavItemProps } from '../NavItem';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

/** An entry that looks the same for everybody. Its words are looked up while it draws. */
export const leadingTo = (to: RouteAction, row: () => NavItemProps) =>
  function PageEntry({ onClick }: EntryProps) {
    return <PageNavItem {...row()} to={to} onClick={onClick} />;
  };
