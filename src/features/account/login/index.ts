/** The way in: a mailed link or another company's account, and the steps that newcomers take. */
export * from './hooks';
export { stepAfter, takeStep, tellFailedStep } from './steps';
