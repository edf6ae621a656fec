/*
 * Words the user's place: if eligible, rank and invited count; otherwise how many invited miners
 * are still missing.
 */
import { translate } from '@/i18n';
import type { ChallengeStanding } from '../records';

export const Standing = ({ is_eligible, index, referrals_count, referrals_count_missing }: ChallengeStanding) =>
  is_eligible
    ? translate('room_challenge_your_rank', { rank: index, countInvited: referrals_count })
    : translate('room_challenge_need_invited_miner', { countInvited: referrals_count_missing });
