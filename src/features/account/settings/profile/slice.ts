/*
 * Holds the fetched public profile, the mark of a change on its way and the outcome still to be
 * told. Requests set the mark or clear the profile, and their results fill in the rest. The flash
 * is short-lived: the page turns it into a message, and that same message removes it from here.
 */
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { defineSlice } from '@/core/store';
import type { PublicProfile } from '@/features/p2p/offers/records';
import {
  fetchProfile,
  fetchProfileError,
  fetchProfileSuccess,
  updateProfile,
  updateProfileError,
  updateProfileSuccess,
} from './actions';

/** Something that the page has to tell, once. */
type ProfileFlash =
  { status: 'success'; type: 'info'; code: 'updateSuccess' } | { status: 'error'; type: 'danger'; msg: string };

interface ProfileState {
  /** The user as others see them. */
  profile?: PublicProfile;
  /** A change is on its way. */
  submitted: boolean;
  flash?: ProfileFlash;
}

const failed = (msg: string): ProfileFlash => ({ status: 'error', type: 'danger', msg });

export const settingsProfile = defineSlice({
  key: 'settingsProfile',
  initial: { submitted: false } as ProfileState,
  on: on => {
    // The old profile goes at once, so the document status disappears until the new one is there.
    on(fetchProfile, state => ({ ...state, submitted: false, profile: undefined }));
    on(fetchProfileSuccess, (state, profile) => ({ ...state, submitted: false, profile }));
    // Built without the old state, so no profile is left; a failed update, in contrast, keeps it.
    on(fetchProfileError, (_, msg) => ({ submitted: false, flash: failed(msg) }));
    on(updateProfile, state => ({ ...state, submitted: true }));
    on(updateProfileSuccess, state => ({
      ...state,
      submitted: false,
      flash: { status: 'success', type: 'info', code: 'updateSuccess' },
    }));
    on(updateProfileError, (state, msg) => ({ ...state, submitted: false, flash: failed(msg) }));
    // Any clearing or adding of messages empties the flash, wherever it comes from. That is what
    // keeps a later visit to the page from telling it again.
    on(clearFlashMessages, state => ({ ...state, flash: undefined }));
    on(addFlashMessage, state => ({ ...state, flash: undefined }));
  },
  resetAtLogout: true,
});
