/*
 * Gives a component two functions that open the referral guide for a role or close it, through one
 * action that carries the role or false.
 */
import { useDispatch } from 'react-redux';
import { toggleReferralRewardGuideVisible } from '../referral-program/actions';
import type { UserRole } from './records';

export function useReferralRewardGuide() {
  const dispatch = useDispatch();
  return {
    showReferralRewardGuide: (role: UserRole) => void dispatch(toggleReferralRewardGuideVisible(role)),
    hideReferralRewardGuide: () => void dispatch(toggleReferralRewardGuideVisible(false)),
  };
}
