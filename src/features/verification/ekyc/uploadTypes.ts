interface UploadType {
  api: string;
  contentType: string;
  /** The screen says it beside the picture when it didn't arrive. */
  needShowError: boolean;
}

const picture: UploadType = { api: '/api/v1/uploaded_documents', contentType: 'image/jpeg', needShowError: false };

/** Where each kind of picture goes. */
export const EKYC_UPLOAD_TYPES: { default: UploadType; [kind: string]: UploadType } = {
  default: picture,
  face_image: picture,
  id_image: { ...picture, needShowError: true },
};
