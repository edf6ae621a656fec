/*
 * Lists document_reasons, which maps a document type to a reason, with one line for each entry.
 * The type is also part of the translation key: face gets its title from verify_face_header.
 * Without reasons the alert still stands, with its heading alone.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { VText } from '@/ui/kit/VText';
import type { UserDocument } from '../../records';

/** Why documents were refused, in the reviewers' words. */
export const DocReasons = ({ documentReasons }: { documentReasons?: UserDocument['document_reasons'] | null }) => (
  <Alert variant="danger" testID="document-reasons">
    <View style={styles.reasons}>
      <VText bold>{`${translate('rejected_reason')}:`}</VText>
      {Object.entries(documentReasons ?? {}).map(([type, reason]) => (
        <VText key={type}>{`- ${translate(`verify_${type}_header`)}: ${reason}`}</VText>
      ))}
    </View>
  </Alert>
);

const styles = StyleSheet.create({ reasons: { flexShrink: 1, gap: 4 } });
