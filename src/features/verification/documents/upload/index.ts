/** Pictures and videos of documents: taken or chosen, looked at before they are sent, and sent again if the line broke. */
export { uploadDocumentFeature } from './feature';
export { watchUploadDocument } from './routine';
export { uploadDocumentSlice as uploadDocument } from './slice';
export { UploadDocument, UploadDocument as default } from './UploadDocument';
