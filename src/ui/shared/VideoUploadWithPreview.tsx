import type { UploadResult } from '../base/props';
import { placeholder } from '../pending';

export interface VideoUploadWithPreviewProps {
  path?: string;
  extraData?: Record<string, string>;
  onUploadSuccess?(result: UploadResult): void;
}

export const VideoUploadWithPreview = placeholder<VideoUploadWithPreviewProps>('shared/VideoUploadWithPreview');
