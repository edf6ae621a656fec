import { useStateGo } from '@/core/location';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { openURL } from '@/platform/openURL';

/** Opens a page of ours in a window beside the campaign's. The phone app has no windows: there it is the next screen. */
export function usePageBeside(to: RouteAction) {
  const { href } = usePageLink(to);
  const stateGo = useStateGo();
  return () => void (href ? openURL(href) : stateGo(to));
}
