/*
 * Holds how the last request stands and the text to show for it. A submit raises `submitting` and
 * clears the old notice; success and error both lower it again.
 */
import { defineSlice } from '@/core/store';
import { translate } from '@/i18n';
import { closeMessage, submitRequest, submitRequestError, submitRequestSuccess } from './actions';

interface ChatRequestState {
  submitting: boolean;
  /** The support team has had a request. */
  submitted: boolean;
  /** What came of the last one. */
  message?: { content: string; type: 'success' | 'danger' };
}

export const chatRequest = defineSlice({
  key: 'chatRequest',
  initial: { submitting: false, submitted: false } as ChatRequestState,
  on: on => {
    on(submitRequest, state => ({ ...state, submitting: true, message: undefined }));
    on(submitRequestSuccess, () => ({
      submitting: false,
      submitted: true,
      message: { content: translate('customer_support_request_submitted'), type: 'success' },
    }));
    // `submitted` keeps its value: a refusal doesn't undo an earlier arrival.
    on(submitRequestError, (state, { errorMessage }) => ({
      ...state,
      submitting: false,
      message: { content: errorMessage, type: 'danger' },
    }));
    // Only the notice goes, so a request that arrived still counts as submitted.
    on(closeMessage, state => ({ ...state, message: undefined }));
  },
  resetAtLogout: true,
});
