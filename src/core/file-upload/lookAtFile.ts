import { getServerEnvFromStore } from '@/core/env';
import { inSeries } from '@/i18n/inSeries';
import { loadWords } from '@/i18n/loadTranslation';
import { translate } from '@/i18n/translate';
import { kindsOf, type Media } from '@/platform/fileKinds';
import { lookAtPicture } from '@/platform/pictures';
import type { PickedFile, PictureFacts } from '@/platform/records';

export interface Wanted {
  takes: readonly Media[];
  /** The most that it may weigh; else as much as the servers take. */
  megabytes?: number;
}

/** What the servers say about pictures and videos. They take papers as large as pictures. */
const rulesOf = (type: string) =>
  type.startsWith('video/')
    ? {
        extensions: getServerEnvFromStore('video_exts', []),
        megabytes: getServerEnvFromStore('video_file_upload_size_limit_in_mb', 100),
      }
    : {
        extensions: type === 'application/pdf' ? [] : getServerEnvFromStore('image_exts', []),
        megabytes: getServerEnvFromStore('image_file_upload_size_limit_in_mb', 10),
      };

/**
 * Every file that somebody chooses is looked at here before it leaves: what keeps it from being taken, in words, and
 * what its picture shows.
 */
export async function lookAtFile(
  file: PickedFile,
  { takes, megabytes = rulesOf(file.type).megabytes }: Wanted,
): Promise<{ fault?: string; picture?: PictureFacts }> {
  const kinds = kindsOf(takes).filter(({ name, type }) => {
    const { extensions } = rulesOf(type);
    return extensions.length === 0 || extensions.includes(name.toLowerCase());
  });
  const isTaken = kinds.some(({ type }) => type === file.type);
  const isTooLarge = file.size > megabytes * 1024 * 1024;
  const isPicture = file.type.startsWith('image/');
  const picture = isTaken && !isTooLarge && isPicture ? await lookAtPicture(file) : undefined;
  const isBroken = isPicture && !picture && file.type !== 'image/heic';
  if (isTaken && !isTooLarge && !isBroken && !picture?.isCutOff) return { picture };

  await loadWords('files');
  if (picture?.isCutOff) return { fault: translate('file_cut_off') };
  const names = inSeries(kinds.map(({ name }) => name));
  const isOnlyTooLarge = isTaken && isTooLarge;
  return {
    fault: isOnlyTooLarge ? translate('file_too_large', { megabytes }) : translate('file_not_taken', { names }),
  };
}
