/** How people found it to prove who they are. */
export { submitKycRating } from './actions';
export { KycRatingDialog as default } from './KycRatingDialog';
export { watchKycRating } from './routine';
