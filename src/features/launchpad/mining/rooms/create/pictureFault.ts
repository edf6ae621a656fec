import { translate } from '@/i18n';
import type { PickedFile } from '@/platform/records';

/** Why a picture can't be a room's; nothing when it can. */
export function pictureFault({ name, size }: PickedFile, { megabytes, kinds }: { megabytes: number; kinds: string[] }) {
  const kind = name.split('.').at(-1)?.toLowerCase() ?? '';
  if (kinds.length > 0 && !kinds.includes(kind))
    return translate('room_picture_wrong_kind', { kinds: kinds.join(', ').toUpperCase() });
  if (size > megabytes * 1024 * 1024) return translate('room_picture_too_large', { megabytes });
}
