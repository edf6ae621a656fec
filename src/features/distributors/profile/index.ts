/** A distributor's own figures, month by month, and whom they have brought. */
export { MlmProfileContainer } from './MlmProfileContainer';
export { selectPendingLesson } from './slice';
