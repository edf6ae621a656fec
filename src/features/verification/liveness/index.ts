/** Checks by outside services that look at somebody's face or ID, for pages on which people prove who they are. */
export { livenessFeature } from './feature';
export { IdDetectionCapture } from './IdDetectionCapture';
export { LivenessStep } from './step/LivenessStep';
export { useHasCamera } from './useHasCamera';
