import { beforeValue, translate } from '@/i18n';
import { ReasonsAlert } from '../../ReasonsAlert';
import type { UserDocument } from '../../records';

/** Why documents were refused, in the reviewers' words. */
export const DocReasons = ({ documentReasons }: { documentReasons?: UserDocument['document_reasons'] | null }) => (
  <ReasonsAlert
    testID="document-reasons"
    reasons={Object.entries(documentReasons ?? {}).map(
      ([type, reason]) => `${beforeValue(translate(`verify_${type}_header`))}${reason}`,
    )}
  />
);
