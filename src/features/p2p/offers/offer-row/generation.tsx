import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled, selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import type { RootState } from '@/core/store';
import { withComponentMemo } from '@/ui/base/withComponentMemo';

/** How the market is drawn. The exchange moves its users from one to the next, so that all three are in use. */
export type Generation = 'classic' | 'v2' | 'v2.1';

function selectGeneration(state: RootState): Generation {
  if (selectUserP2pOfferListV2Point1Enabled(state)) return 'v2.1';
  return selectUserP2PV2Enabled(state) ? 'v2' : 'classic';
}

export const useGeneration = () => useSelector(selectGeneration);

/** A component as the reader's generation draws it. The drawings share their props, and everything that leads to them. */
export const inGenerations = <Props extends object>(
  displayName: string,
  drawings: Record<Generation, ComponentType<Props>>,
) =>
  withComponentMemo((props: Props) => {
    const Drawing = drawings[useGeneration()];
    return <Drawing {...props} />;
  }, displayName);
