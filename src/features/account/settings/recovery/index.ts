/** The way back for who has lost the phone that gives their codes. */
export { recoveryFeatures } from './feature';
export { RateRecovery } from './RateRecovery';
export { RecoverySteps } from './RecoverySteps';
