/** Texts that the operator writes for single places of the app. */
export { fragmentsFeature } from './feature';
export { MultilingualFragment } from './MultilingualFragment';
