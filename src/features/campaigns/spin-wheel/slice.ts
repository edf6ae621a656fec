/*
 * Keeps what is known of the user's turn, the running draw and the gift it brought. The routine's
 * actions fill it, the two reset actions clear parts of it, and the selectors below are how the
 * pages read it.
 */
import { selectCurrentUser } from '@/core/session';
import { defineSlice, type RootState } from '@/core/store';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { getRandomGift, notPermission, resetResultGift, resetRuleUser, verifyhasWheelOfSpin } from './actions';
import type { SpinAnswer } from './records';

/**
 * `giftResult` is null until a spin succeeds, and again from the next request on.
 */
interface SpinWheelState {
  giftResult: string | null;
  /** What the gift still asks for, if anything. */
  terms: Omit<SpinAnswer, 'gift'>;
  /** The user has a turn, as far as is known. */
  hasRuleSpinWheel?: boolean;
  /** A spin was refused. */
  noPermission: boolean;
  isDrawing: boolean;
}

export const solviraSpinWheel = defineSlice<SpinWheelState>({
  key: 'solviraSpinWheel',
  initial: { giftResult: null, terms: {}, noPermission: false, isDrawing: false },
  on: on => {
    // The old gift goes at once, so that its popup and slot can't pass for the new draw's.
    on(getRandomGift.request, state => ({ ...state, giftResult: null, isDrawing: true }));
    // For `{ gift: '10 USDT', conditions }` the gift becomes `giftResult` and `terms` is `{
    // conditions }`. Gift and `isDrawing` change in one update, which `WheelScreen` relies on when
    // it passes the slot to the page.
    on(getRandomGift.requestSuccess, (state, { gift, ...terms }) => ({
      ...state,
      giftResult: gift,
      terms,
      isDrawing: false,
    }));
    on(getRandomGift.requestFailure, state => ({ ...state, isDrawing: false }));
    // No turn is claimed while the question is open.
    on(verifyhasWheelOfSpin.request, state => ({ ...state, hasRuleSpinWheel: false }));
    on(verifyhasWheelOfSpin.requestFailure, state => ({ ...state, hasRuleSpinWheel: false }));
    on(verifyhasWheelOfSpin.requestSuccess, state => ({ ...state, hasRuleSpinWheel: true }));
    on(notPermission, state => ({ ...state, noPermission: true }));
    on(resetRuleUser, state => ({ ...state, hasRuleSpinWheel: false, noPermission: false }));
    // Leaves `isDrawing` alone: a spin under way is ended by its own answer. `terms` stays too,
    // until the next gift replaces it.
    on(resetResultGift, state => ({ ...state, giftResult: null, hasRuleSpinWheel: false, noPermission: false }));
  },
  resetAtLogout: true,
});

export const selectResultGift = (state: RootState) => solviraSpinWheel.select(state).giftResult;
export const selectGiftTerms = (state: RootState) => solviraSpinWheel.select(state).terms;
/** What the user can do now for the next part of the gift. Whoever isn't asked for documents can't hurry their check. */
export const selectNextCondition = (state: RootState) =>
  selectGiftTerms(state).conditions?.find(
    ({ met, type }) => !met && (type !== 'kyc' || hasDocumentsToSend(selectCurrentUser(state))),
  )?.type;
/**
 * Undefined until the first question or reset, which the wheel treats like false.
 */
export const selectRuleSpinWheel = (state: RootState) => solviraSpinWheel.select(state).hasRuleSpinWheel;
export const selectNoPermission = (state: RootState) => solviraSpinWheel.select(state).noPermission;
export const selectIsDrawing = (state: RootState) => solviraSpinWheel.select(state).isDrawing;
