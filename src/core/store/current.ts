import type { Store } from 'redux';
import type { Action } from './action';
import type { Feature, Routine } from './feature';
import type { RootState, Slice } from './slice';

/** The store as the rest of the app uses it. */
export interface AppStore extends Store<RootState, Action> {
  /**
   * Adds a feature's slices and routines; what is there already stays as it is. Done once what the device keeps of
   * them is read back.
   */
  addFeature(feature: Feature): Promise<void>;
  injectReducer(key: string, reducer: Slice['reducer']): void;
  injectSaga(name: string, routine: Routine): void;
  /** Writes every pending change of the slices that survive a restart. */
  flush(): Promise<void>;
}

let current: AppStore | undefined;

/** Makes this the store of the process, for code outside components and routines. */
export const assignStore = (store: AppStore | undefined) => {
  current = store;
};
export const getStore = () => current;
export const getState = (): RootState => current?.getState() ?? {};
export const dispatchAction = (action: Action) => current?.dispatch(action);
/** Writes what the device is to keep now, whatever its throttle: the app may be ended at any moment. */
export const flushStore = async () => current?.flush();
