/** Pictures that prove something: chosen, looked at, explained and sent to wherever they belong. */
export { DocumentFields } from './DocumentFields';
export { UploadDocumentWithPreview } from './UploadDocumentWithPreview';
export { useDocument } from './useDocument';
