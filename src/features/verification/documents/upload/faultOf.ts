import { lookAtFile } from '@/core/file-upload/lookAtFile';
import { translate } from '@/i18n';
import type { PickedFile } from '@/platform/records';
import { pictureDoubt } from '../../pictureDoubt';

export interface Fault {
  text: string;
  /** The eye of a device can be wrong about it: the user may send it all the same. */
  isOnlyDoubt?: boolean;
}

/** On less nobody can read a document. */
const SHORTEST_SIDE = 400;

/** What the reviewers would say about a file, before it has cost anybody time. */
export async function faultOf(file: PickedFile, media: 'image' | 'video'): Promise<Fault | undefined> {
  const { fault, picture } = await lookAtFile(file, { takes: media === 'image' ? ['image', 'heic'] : ['video'] });
  if (fault) return { text: fault };
  if (!picture) return;
  const doubt = pictureDoubt(picture);
  if (doubt) return { text: doubt, isOnlyDoubt: true };
  if (Math.min(picture.width, picture.height) < SHORTEST_SIDE)
    return { text: translate('document_too_small'), isOnlyDoubt: true };
}
