/** Pages that work only from a certain version of the phone app on. */
export { authVersionFeature } from './feature';
export { watchAuthVersionApp } from './routine';
export { authVersionApp } from './slice';
export { withAuthVersionApp, withAuthVersionApp as default } from './withAuthVersionApp';
