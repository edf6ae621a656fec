/** The series for people who have never owned a coin. */
export { FendaraLandingView } from './FendaraLandingView';
