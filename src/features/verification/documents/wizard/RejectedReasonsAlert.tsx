import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ReasonsAlert } from '../../ReasonsAlert';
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
  const reasons = Object.entries(documentReasons ?? {}).filter(([type]) => type in documentStatuses);
  return (
    <View style={styles.item}>
      <View style={styles.status}>
        <VText>{beforeValue(translate('status'))}</VText>
        <StatusLabel status={docStatus} />
      </View>
      <ReasonsAlert
        testID="rejected-reasons"
        reasons={reasons.map(([type, reason]) => `${beforeValue(translate(`verify_${type}_header`))}${reason}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12 },
  status: { flexDirection: 'row', alignItems: 'center' },
});
