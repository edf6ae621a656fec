import { defineSlice } from '@/core/store';
import {
  flowValuesChanged,
  flowValuesSent,
  forgetFlowValues,
  submitDocuments,
  submitDocumentsError,
  submitDocumentsSuccess,
} from './actions';
import type { BasicDocumentValues } from './records';

export const verifyBasicDocuments = defineSlice({
  key: 'verifyBasicDocuments',
  initial: { submitting: false },
  on: on => {
    on(submitDocuments, () => ({ submitting: true }));
    on([submitDocumentsSuccess, submitDocumentsError], () => ({ submitting: false }));
  },
  resetAtLogout: true,
});

const noPictures = {
  id_document_url: '',
  face_document_url: '',
  pan_card_document_url: '',
  dob_proof_document_url: '',
};

const empty: BasicDocumentValues = {
  ...noPictures,
  proposed_country_code: '',
  id_type: '',
  first_name: '',
  last_name: '',
  date_of_birth: '',
  id_number: '',
};

/**
 * What the steps have collected. It survives the way to another page and back, but is never written to the device, and
 * pictures are forgotten as soon as the exchange has them.
 */
export const documentFlowValues = defineSlice({
  key: 'documentFlowValues',
  initial: { values: empty, sent: undefined as BasicDocumentValues | undefined },
  on: on => {
    on(flowValuesChanged, (state, changes) => ({ ...state, values: { ...state.values, ...changes } }));
    on(flowValuesSent, ({ values }) => {
      const left = { ...values, ...noPictures };
      return { values: left, sent: left };
    });
    on(forgetFlowValues, () => ({ values: empty, sent: undefined }));
  },
  resetAtLogout: true,
});
