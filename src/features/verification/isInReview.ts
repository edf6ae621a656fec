/** The documents are handed in, and nothing is left to do but to wait. */
export const isInReview = (status = '') =>
  ['awaiting_review', 'verifying', 'pending', 'temporarily_verified'].includes(status);
