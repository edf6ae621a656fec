/*
 * Shows a refused user the status and a list of reasons, one line for each document type
 * concerned. The caller passes all data in; nothing is drawn unless docStatus is 'rejected' and
 * the document statuses are there.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { VText } from '@/ui/kit/VText';
import type { DocumentStatuses, UserDocument } from '../../records';
import { StatusLabel } from '../../StatusLabel';

interface RejectedReasonsAlertProps {
  documentReasons?: UserDocument['document_reasons'] | null;
  docStatus?: string;
  documentStatuses?: DocumentStatuses | null;
}

/** What the reviewers had to say about documents that they refused. */
export function RejectedReasonsAlert({ documentReasons, docStatus, documentStatuses }: RejectedReasonsAlertProps) {
  if (docStatus !== 'rejected' || !documentStatuses) return null;
  // Reasons are kept only for types that documentStatuses also has as a key: with reasons for a
  // and b but statuses for a alone, one line remains. Null reasons give an empty list, and the
  // alert then shows its heading alone.
  const reasons = Object.entries(documentReasons ?? {}).filter(([type]) => type in documentStatuses);
  return (
    <View style={styles.item}>
      <View style={styles.status}>
        <VText>{`${translate('status')}: `}</VText>
        <StatusLabel status={docStatus} />
      </View>
      <Alert variant="danger" testID="rejected-reasons">
        <View style={styles.reasons}>
          <VText bold>{`${translate('rejected_reason')}:`}</VText>
          {reasons.map(([type, reason]) => (
            <VText key={type}>{`- ${translate(`verify_${type}_header`)}: ${reason}`}</VText>
          ))}
        </View>
      </Alert>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12 },
  status: { flexDirection: 'row', alignItems: 'center' },
  reasons: { flexShrink: 1, gap: 4 },
});
