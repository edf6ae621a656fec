import { translate } from '@/i18n';
import { lookAtPicture } from '@/platform/pictures';
import type { PickedFile } from '@/platform/records';

/** What reviewers would say about a picture. The eye of a device can be wrong: the user may send it all the same. */
export async function pictureDoubt(picture: Pick<PickedFile, 'address' | 'light'>): Promise<string | undefined> {
  const facts = await lookAtPicture(picture);
  if (facts?.isDark) return translate('document_too_dark');
  if (facts?.isBlurred) return translate('document_too_blurred');
}
