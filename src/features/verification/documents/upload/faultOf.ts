import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import { lookAtPicture } from '@/platform/pictures';
import type { PickedFile } from '@/platform/records';
import { pictureDoubt } from '../../pictureDoubt';

export interface Fault {
  text: string;
  /** The eye of a device can be wrong about it: the user may send it all the same. */
  isOnlyDoubt?: boolean;
}

/** On less nobody can read a document. */
const SHORTEST_SIDE = 400;

const readableKinds = (media: 'image' | 'video') =>
  getServerEnvFromStore(media === 'image' ? 'image_exts' : 'video_exts', []);

const mostMegabytes = (media: 'image' | 'video') =>
  media === 'image'
    ? getServerEnvFromStore('image_file_upload_size_limit_in_mb', 10)
    : getServerEnvFromStore('video_file_upload_size_limit_in_mb', 100);

/** What the reviewers would say about a file, before it has cost anybody time. */
export async function faultOf(file: PickedFile, media: 'image' | 'video'): Promise<Fault | undefined> {
  const kinds = readableKinds(media);
  const wrongKind = { text: translate(`document_no_${media}`, { kinds: kinds.join(', ').toUpperCase() }) };
  const kind = file.name.split('.').at(-1)?.toLowerCase() ?? '';
  if (!file.type.startsWith(`${media}/`) || (kinds.length > 0 && !kinds.includes(kind))) return wrongKind;
  const megabytes = mostMegabytes(media);
  if (file.size > megabytes * 1024 * 1024) return { text: translate('document_too_large', { megabytes }) };
  if (media === 'video') return;

  const picture = await lookAtPicture(file);
  if (!picture) return kind.startsWith('hei') ? undefined : wrongKind; // the pictures of iPhones, which few browsers read
  const doubt = pictureDoubt(picture);
  if (doubt) return { text: doubt, isOnlyDoubt: true };
  if (Math.min(picture.width, picture.height) < SHORTEST_SIDE)
    return { text: translate('document_too_small'), isOnlyDoubt: true };
}
