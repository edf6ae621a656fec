import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { useLocationStateParams, useLocationType } from '../../location/hooks';
import { isBuilt } from '../../router/pages';
import { NavItem, type NavItemProps } from './NavItem';

export interface PageNavItemProps extends NavItemProps {
  to: RouteAction;
}

/**
 * A row that leads to a page, marked while that page is open; without the page there is no row. The menu hears of the press
 * first.
 */
export function PageNavItem({ to, onClick, ...row }: PageNavItemProps) {
  const { onPress, ...link } = usePageLink(to, onClick ?? undefined);
  const isOpen = useIsOpen(to);
  if (!isBuilt(to.type, to.payload)) return null;
  return <NavItem {...row} {...link} aria-current={isOpen ? 'page' : undefined} isOpen={isOpen} onClick={onPress} />;
}

function useIsOpen({ type, payload = {} }: RouteAction) {
  const open = useLocationStateParams();
  return useLocationType() === type && Object.entries(payload).every(([name, value]) => open[name] === value);
}
