import type { PickedFile } from '@/platform/records';
import { faultOf } from '../../documents/upload';

/** What keeps a file from being a proof. Whether a bank's letter is too dark to be read, the reviewers decide. */
export async function proofFault(file: PickedFile) {
  const fault = await faultOf(file, file.type.startsWith('video/') ? 'video' : 'image');
  return fault?.isOnlyDoubt ? undefined : fault?.text;
}
