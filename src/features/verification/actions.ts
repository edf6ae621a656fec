import { action } from '@/core/store/action';

/** The key of an outside identity check was saved; the payload says when. */
export const submitIdentifyKeySuccess = action<string>('vantorix/verification/SUBMIT_IDENTIFY_KEY_SUCCESS');
