/** Files on their way to the server. Who sends one hears by callbacks what became of it. */
export { type Upload, uploadNewFile } from './actions';
export { fileUploadFeature } from './feature';
export type { UploadAnswer } from './records';
export { watchFileUpload } from './routine';
