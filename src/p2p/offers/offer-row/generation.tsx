import { type ComponentType, memo } from 'react';
import { useSelector } from 'react-redux';
import { isPublishedFeature } from '@/core/env';
import { selectUserP2PV2Enabled, selectUserP2pOfferListV2Point1Enabled, useIsLoggedIn } from '@/core/session';

/** How the market is drawn. The exchange moves its users from one to the next, so that all three are in use. */
export type Generation = 'classic' | 'v2' | 'v2.1';

export function useGeneration(): Generation {
  const isKnown = useIsLoggedIn();
  const hasV2 = useSelector(selectUserP2PV2Enabled);
  const hasV2Point1 = useSelector(selectUserP2pOfferListV2Point1Enabled);
  // Nobody chose for a visitor: the newest that is there for everybody.
  if (!isKnown) return isPublishedFeature('p2p_offer_list_v2_1') ? 'v2.1' : 'classic';
  if (hasV2Point1) return 'v2.1';
  return hasV2 ? 'v2' : 'classic';
}

/** A component as the reader's generation draws it. The drawings share their props, and everything that leads to them. */
export function inGenerations<Props extends object>(
  displayName: string,
  drawings: Record<Generation, ComponentType<Props>>,
): ComponentType<Props> {
  function Drawn(props: Props) {
    const Drawing = drawings[useGeneration()];
    return <Drawing {...props} />;
  }
  Drawn.displayName = displayName;
  return memo(Drawn) as unknown as ComponentType<Props>;
}
