import type { Ref } from 'react';
import type { OpenHandle } from '../base/props';
import { placeholder } from '../pending';

export interface VideoModalProps {
  url: string;
  ref?: Ref<OpenHandle>;
}

export const VideoModal = placeholder<VideoModalProps>('kit/VideoModal');
