/*
 * Checks who may have a fiat wallet: a verified phone outweighs rejected documents, temporarily
 * verified ones count only with async_kyc_enabled, and without a user the answer is false.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { CurrentUserRecord } from '@/core/session/records';
import { isVerifiedForFiatWallet } from './isVerifiedForFiatWallet';

test.each([
  [{ phone_number_verified: true, doc_status: 'rejected' }, false, true],
  [{ doc_status: 'verified' }, false, true],
  [{ doc_status: 'temporarily_verified' }, false, false],
  [{ doc_status: 'temporarily_verified' }, true, true],
  [undefined, true, false],
])('%j, with documents that may be checked later %s: %s', (user, async_kyc_enabled, may) => {
  // The setting is global, so each row sets it before asking.
  setEnvConfig({ serverEnv: { async_kyc_enabled } });
  expect(isVerifiedForFiatWallet(user as CurrentUserRecord | undefined)).toBe(may);
});
