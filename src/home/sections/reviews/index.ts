export { HomePublicReview } from './HomePublicReview';
