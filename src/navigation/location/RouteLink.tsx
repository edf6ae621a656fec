import { useMemo } from 'react';
import type { RouteAction } from '@/core/location/records';
import { RootLink, type RootLinkProps } from '@/ui/shared/RootLink';
import { matchAddress } from '../router/address';

/** The move that a link stands for: a route action, or the path of a page. */
export const getAction = (to: RouteAction | string, isPathToAction = false): RouteAction =>
  isPathToAction ? matchAddress(to as string) : (to as RouteAction);

interface Props extends Omit<RootLinkProps, 'to'> {
  to: RouteAction | string;
}

/** A link to another page of the app; with `isPathToAction` its target is given as a path. */
export function RouteLink({ to, isPathToAction, ...props }: Props) {
  const target = useMemo(() => {
    const action = getAction(to, isPathToAction);
    return { ...action, query: action.meta?.query ?? action.query };
  }, [to, isPathToAction]);
  return <RootLink {...props} to={target} />;
}
