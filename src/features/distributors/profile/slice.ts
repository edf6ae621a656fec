/*
 * Joins the profile and the two lists of distributors into one slice, and reads each of them back
 * through mlm.select, so that their place in the state is known here alone.
 */
import type { RootState } from '@/core/store';
import { joinSlices } from '../joinSlices';
import { directDistributor, directDistributorInMonth } from './lists/slices';
import { profileSlice } from './profileSlice';

/** A distributor's month, and whom they have brought. */
export const mlm = joinSlices('mlm', { profile: profileSlice, directDistributor, directDistributorInMonth });

export const selectMlmProfile = (state: RootState) => mlm.select(state).profile;
/**
 * Lies beside the profile but outlasts a change of month, because the reducers that empty the
 * profile do not touch it.
 */
export const selectPendingLesson = (state: RootState) => selectMlmProfile(state).pendingTrainingLesson;
export const selectDirectDistributors = (state: RootState) => mlm.select(state).directDistributor;
export const selectInMonthDistributors = (state: RootState) => mlm.select(state).directDistributorInMonth;
