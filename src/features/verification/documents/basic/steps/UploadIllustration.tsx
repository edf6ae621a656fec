/*
 * Draws a row of sample pictures with captions for an ID or a face, all of equal width, straight
 * from one table.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';

/**
 * Each inner key is the file name of a picture and its React key, each value the translation key
 * of its caption: 'blurred' under id gives /verify/upload-illustrations/id/blurred.png with the
 * text 'id_blurred'. The order here is the order on the screen, so a new entry needs both a
 * picture and a text.
 */
const PICTURES = {
  id: { good: 'good_picture', blurred: 'id_blurred', covered: 'id_covered', glare: 'id_glare' },
  face: {
    good: 'good_picture',
    'wearing-accessories': 'face_wearing_accessories',
    blurred: 'face_blurred',
    'id-captured': 'face_id_captured',
  },
} as const;

/** A good picture, and what often goes wrong. */
export function UploadIllustration({ documentType }: { documentType: 'id' | 'face' }) {
  return (
    <View style={styles.row}>
      {Object.entries(PICTURES[documentType]).map(([picture, caption]) => (
        <View key={picture} style={styles.picture}>
          <VImage src={`/verify/upload-illustrations/${documentType}/${picture}.png`} alt="" />
          <VText type="l5" align="center">
            {translate(caption)}
          </VText>
        </View>
      ))}
    </View>
  );
}

// Little room between them: some languages have long words for what is wrong.
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 }, picture: { flex: 1 } });
