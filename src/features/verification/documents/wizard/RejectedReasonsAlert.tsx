/*
 * Tells a refused user which documents were refused and why. Documents with a reason go into the
 * alert as "header: reason" lines; refused ones without a reason go into the list below, so that
 * none is named twice. The list takes any status that ends in 'rejected', not just that word
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ReasonsAlert } from '../../ReasonsAlert';
import type { DocumentStatuses, UserDocument } from '../../records';
import { StatusLabel } from '../../StatusLabel';
import { DocumentList } from './DocumentList';

interface RejectedReasonsAlertProps {
  documentReasons?: UserDocument['document_reasons'] | null;
  docStatus?: string;
  documentStatuses?: DocumentStatuses | null;
}

/** Which documents were refused, and what the reviewers had to say about them. */
export function RejectedReasonsAlert({ documentReasons, docStatus, documentStatuses }: RejectedReasonsAlertProps) {
  // Draws nothing for another overall status, nor while the statuses of the documents are missing;
  // the filter below needs them, as 'in' throws on null.
  if (docStatus !== 'rejected' || !documentStatuses) return null;
  // Keeps the reasons whose type has an entry among the statuses. It asks for the key alone, not
  // for what the status says.
  const reasons = Object.entries(documentReasons ?? {}).filter(([type]) => type in documentStatuses);
  return (
    <View style={styles.item}>
      <View style={styles.status}>
        <VText>{beforeValue(translate('status'))}</VText>
        <StatusLabel status={docStatus} />
      </View>
      {reasons.length > 0 && (
        <ReasonsAlert
          testID="rejected-reasons"
          reasons={reasons.map(([type, reason]) => `${beforeValue(translate(`verify_${type}_header`))}${reason}`)}
        />
      )}
      <DocumentList
        documentStatuses={documentStatuses}
        isListed={(status, type) => status.endsWith('rejected') && !documentReasons?.[type]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12 },
  status: { flexDirection: 'row', alignItems: 'center' },
});
