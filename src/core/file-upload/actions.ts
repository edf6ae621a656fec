import { action } from '@/core/store/action';
import type { UploadAnswer } from './records';

export interface Upload {
  path: string;
  /** The file and whatever goes with it. */
  data: FormData;
  onSuccess(answer: UploadAnswer): void;
  onError(error: unknown): void;
  /** Comes last, whatever came of it. */
  onCompleted(): void;
}

export const uploadNewFile = action<Upload>('vantorix/Shared/FileUpload/UPLOAD_NEW_FILE');
