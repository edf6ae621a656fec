import { action } from '@/core/store/action';
import type { UploadAnswer } from './records';

export interface Upload {
  path: string;
  /** The file and whatever goes with it. */
  data: FormData;
  /** Told the share that has left, from 0 to 1, where the device knows it. */
  onProgress?(share: number): void;
  onSuccess(answer: UploadAnswer): void;
  onError(error: unknown): void;
  /** Comes last, whatever came of it. */
  onCompleted(): void;
}

export const uploadNewFile = action<Upload>('vantorix/Shared/FileUpload/UPLOAD_NEW_FILE');
