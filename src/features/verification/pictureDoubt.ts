import { translate } from '@/i18n';
import type { PictureFacts } from '@/platform/records';

/** What reviewers would say about a picture. The eye of a device can be wrong: the user may send it all the same. */
export function pictureDoubt({ isDark, isBlurred }: PictureFacts): string | undefined {
  if (isDark) return translate('document_too_dark');
  if (isBlurred) return translate('document_too_blurred');
}
