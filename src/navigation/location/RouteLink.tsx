import { type ReactNode, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { NotScrollTopAnchor } from '@/ui/atoms/NotScrollTopAnchor';
import type { LinkVariant } from '@/ui/base/props';
import { VTextWrapper } from '@/ui/components/VTextWrapper';
import { stateGo } from '../actions';
import type { RouteAction } from '../records';
import { matchAddress } from '../router/address';

/** The move that a link stands for: a route action, or the path of a page. */
export const getAction = (to: RouteAction | string, isPathToAction = false): RouteAction =>
  isPathToAction ? matchAddress(to as string) : (to as RouteAction);

interface Props {
  to: RouteAction | string;
  /** `to` is a path. */
  isPathToAction?: boolean;
  size?: number;
  variant?: LinkVariant;
  testID?: string;
  children?: ReactNode;
}

/** A link to another page of the app, within a text or alone. */
export function RouteLink({ to, isPathToAction, size, variant, testID, children }: Props) {
  const dispatch = useDispatch();
  const action = useMemo(() => getAction(to, isPathToAction), [to, isPathToAction]);
  const go = () => dispatch(stateGo({ ...action, query: action.meta?.query ?? action.query }));
  return (
    <NotScrollTopAnchor testID={testID} variant={variant} onClick={go}>
      <VTextWrapper size={size}>{children}</VTextWrapper>
    </NotScrollTopAnchor>
  );
}
