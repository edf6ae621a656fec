/** The store: how a feature declares its actions, its state and its routines, and how they are reached. */
export { type Action, type ActionCreator, type ActionOf, action } from './action';
export { createAppStore, reinitializeReducers } from './createAppStore';
export { type AppStore, assignStore, dispatchAction, flushStore, getState, getStore } from './current';
export type { Feature, Routine } from './feature';
export {
  defineSlice,
  type On,
  type Persistence,
  type RootState,
  type Slice,
  throttleTimeFast,
  throttleTimeNormal,
  throttleTimeSlow,
} from './slice';
export { takeLatestPer } from './takeLatestPer';
export { untilLogout } from './untilLogout';
