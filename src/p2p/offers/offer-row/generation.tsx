import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled, selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { withComponentMemo } from '@/ui/base/withComponentMemo';

/** How the market is drawn. The exchange moves its users from one to the next, so that all three are in use. */
export type Generation = 'classic' | 'v2' | 'v2.1';

export function useGeneration(): Generation {
  const hasV2 = useSelector(selectUserP2PV2Enabled);
  const hasV2Point1 = useSelector(selectUserP2pOfferListV2Point1Enabled);
  if (hasV2Point1) return 'v2.1';
  return hasV2 ? 'v2' : 'classic';
}

/** A component as the reader's generation draws it. The drawings share their props, and everything that leads to them. */
export const inGenerations = <Props extends object>(
  displayName: string,
  drawings: Record<Generation, ComponentType<Props>>,
) =>
  withComponentMemo((props: Props) => {
    const Drawing = drawings[useGeneration()];
    return <Drawing {...props} />;
  }, displayName);
