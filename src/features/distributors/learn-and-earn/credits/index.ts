/** Points for learning and writing. The page of the distributors shows them as one of its groups. */
export { CreditProgramContainer as default } from './CreditProgramContainer';
export { creditsFeature } from './feature';
