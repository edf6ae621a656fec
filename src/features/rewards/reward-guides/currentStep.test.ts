/*
 * Checks which step a guide marks, by role, required verification, user level and traded volume.
 * The steps count from 1, and a number past the last step means that everything is done.
 */
import { getCurrentStep } from './currentStep';

/**
 * The target stays at 200, so a volume of 100 falls short and exactly 200 is enough.
 */
const standing = (traded: string) => ({
  current_user_as_referee_operation: {
    status: 'pending',
    trade_volume_in_usdt: traded,
    trade_volume_target1_required_trade_volume_in_usdt: '200',
  },
});
const [phone, documents] = ['phone_verified', 'document_verified'] as const;

// In the second row verifying is step 1 and trading step 2; the finished trade adds 2, which gives
// 4, one past the three steps.
test.each([
  ['a phone is enough', 'referee', phone, 1, standing('0'), 2],
  ['traded as much as it takes: all three are done', 'referee', phone, 1, standing('200'), 4],
  ['documents are missing', 'referee', documents, 1, standing('0'), 1],
  ['documents are missing', 'referrer', documents, 1, {}, 1],
  ['friends have to trade', 'referrer', documents, 2, {}, 2],
  ['nothing is known of trades', 'referee', documents, 2, {}, 2],
  ['a stranger', 'referee', phone, undefined, {}, 1],
  // Nobody has to verify anything: trading is the first of two steps.
  ['begins with trading', 'referee', undefined, 0, standing('100'), 1],
  ['both are done', 'referee', undefined, 0, standing('200'), 3],
] as const)('%s, as %s', (_, userRole, kycLevel, userLevel, campaignSummary, step) => {
  expect(getCurrentStep({ userRole, kycLevel, userLevel, campaignSummary })).toBe(step);
});

test('whoever invites where they need not verify anything waits from the beginning', () => {
  const asked = { userRole: 'referrer', kycLevel: documents, skipReferrerKyc: true, campaignSummary: {} } as const;
  // Level 0 and level 2 both give 1: with verification skipped, the level plays no part.
  expect([0, 2].map(userLevel => getCurrentStep({ ...asked, userLevel }))).toEqual([1, 1]);
});
