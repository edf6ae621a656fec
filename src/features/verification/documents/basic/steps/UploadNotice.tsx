/*
 * Lists what a picture has to be and what it must not be, under a heading that names the kind of
 * photo. The lines aren't written out here: their translation keys are built from the document
 * type, the kind and a running number.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/**
 * How many numbered texts there are for each kind. With 2 acceptable ones for id, the keys are
 * id_acceptable_criteria_1 and id_acceptable_criteria_2, as the index starts at 0 and gets 1
 * added. A higher number here needs a text with that number.
 */
const CRITERIA = { id: { acceptable: 2, unacceptable: 3 }, face: { acceptable: 1, unacceptable: 3 } };

/** What a picture needs, and what makes the reviewers refuse it. */
export const UploadNotice = ({ documentType }: { documentType: 'id' | 'face' }) => (
  <View style={styles.notice}>
    <VText type="l2" bold>
      {translate('note_before_upload', { docType: translate(`${documentType}_photo`) })}
    </VText>
    {(['acceptable', 'unacceptable'] as const).map(kind =>
      Array.from({ length: CRITERIA[documentType][kind] }, (_, index) => (
        <View key={kind + index} style={styles.line}>
          {kind === 'acceptable' ? (
            <Icon name="ok-filled-circled" size={16} color="green500" />
          ) : (
            <View style={styles.no}>
              <Icon name="close" size={14} color="white" />
            </View>
          )}
          <VText type="l3" style={styles.words}>
            {translate(`${documentType}_${kind}_criteria_${index + 1}`)}
          </VText>
        </View>
      )),
    )}
  </View>
);

/**
 * The cross of 14 with a padding of 1 on each side is as wide as the other icon, 16, and a radius
 * of 8 makes it round. Without alignSelf it would stretch to the height of a text that wraps.
 */
const styles = StyleSheet.create({
  notice: { gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  no: { alignSelf: 'flex-start', padding: 1, borderRadius: 8, backgroundColor: COLORS.red500 },
  words: { flexShrink: 1 },
});
