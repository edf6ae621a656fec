/** What to say after so many tries with a name that isn't the user's. */
export function getWarningKey(mismatchCount: number) {
  if (mismatchCount === 3) return 'bank_verification_over_mismatched';
  return mismatchCount === 2 ? 'bank_verification_mismatched_warns' : 'bank_verification_mismatched_warn';
}
