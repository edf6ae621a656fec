import type { Store } from 'redux';
import type { Action } from './action';
import type { Feature, Routine } from './feature';
import type { RootState, Slice } from './slice';

/** The store as the rest of the app uses it. */
export interface AppStore extends Store<RootState, Action> {
  /** Adds a feature's slices and routines; what is there already stays as it is. */
  addFeature(feature: Feature): void;
  injectReducer(key: string, reducer: Slice['reducer']): void;
  injectSaga(name: string, routine: Routine): void;
}

let current: AppStore | undefined;

/** Makes this the store of the process, for code outside components and routines. */
export const assignStore = (store: AppStore | undefined) => {
  current = store;
};
export const getStore = () => current;
export const getState = (): RootState => current?.getState() ?? {};
export const dispatchAction = (action: Action) => current?.dispatch(action);
