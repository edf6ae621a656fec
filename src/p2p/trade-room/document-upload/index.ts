/** Pictures that prove something: chosen, looked at, explained and sent to wherever they belong. */
export { submitDocument } from './actions';
export { DocumentFields } from './DocumentFields';
export { selectDocumentUpload } from './slice';
export { UploadDocumentWithPreview } from './UploadDocumentWithPreview';
export { type DocumentOptions, useDocument } from './useDocument';
