import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { isRunning } from '../position';
import type { AmmPosition } from '../records';
import {
  loadAmmPositions,
  loadAmmPositionsError,
  loadAmmPositionsSuccess,
  onUpdateAmmPosition,
  type PositionTab,
  removeAmmPosition,
  removeAmmPositionError,
} from './actions';

interface LiquidityHistoryState {
  loading: boolean;
  error: string | null;
  tabStatus?: PositionTab;
  /** The refs of those that were asked to leave their pool. Their status tells when they begin to. */
  removing: string[];
  ammPositionInfo: {
    ammPositionIds: number[];
    ammPositions: Record<number, AmmPosition | undefined>;
    meta: PagingMeta;
  };
}

const nothing = { ammPositionIds: [], ammPositions: {}, meta: {} };

export const liquidityHistory = defineSlice({
  key: 'liquidityHistory',
  initial: { loading: true, error: null, removing: [], ammPositionInfo: nothing } as LiquidityHistoryState,
  on: on => {
    on(loadAmmPositions, (state, { tabStatus }) => ({
      removing: state.removing,
      ammPositionInfo: state.tabStatus === tabStatus ? state.ammPositionInfo : nothing,
      tabStatus,
      loading: true,
      error: null,
    }));
    on(loadAmmPositionsSuccess, (state, { amm_positions, meta }) => ({
      ...state,
      loading: false,
      removing: [],
      ammPositionInfo: {
        ammPositionIds: amm_positions.map(({ id }) => id),
        ammPositions: Object.fromEntries(amm_positions.map(one => [one.id, one])),
        meta,
      },
    }));
    on(loadAmmPositionsError, (state, { error }) => ({ ...state, loading: false, error }));
    on(removeAmmPosition, (state, ref) => ({ ...state, removing: [...state.removing, ref] }));
    on(removeAmmPositionError, (state, { ref }) => ({ ...state, removing: state.removing.filter(one => one !== ref) }));
    on(onUpdateAmmPosition, (state, position) => {
      const { ammPositionIds: ids, ammPositions, meta } = state.ammPositionInfo;
      const isKnown = ids.includes(position.id);
      // A new one stands on top of the first page. One that has just ended stays where its owner saw it.
      const isNew = (meta.current_page ?? 1) === 1 && position.id > (ids[0] ?? 0);
      if (!isKnown && !(isNew && state.tabStatus === 'opening' && isRunning(position))) return state;
      return {
        ...state,
        ammPositionInfo: {
          ammPositionIds: isKnown ? ids : [position.id, ...ids].slice(0, meta.per_page),
          ammPositions: { ...ammPositions, [position.id]: position },
          meta,
        },
      };
    });
  },
  resetAtLogout: true,
});

export const selectListedPosition = (state: RootState, id: number) =>
  liquidityHistory.select(state).ammPositionInfo.ammPositions[id];
