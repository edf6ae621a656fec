/*
 * Shows a privacy note and a link to the questions, and offers a rating once documents were
 * decided about. The items passed in settle whether the offer can appear, while two local flags
 * hold whether the dialog is open and whether a rating was sent. The dialog stays mounted and
 * follows isOpened, so closing it without sending leaves the offer in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { isProved, type LevelItem } from './levels';
import KycRatingDialog from './rating';

/** Who sees the documents, where questions are answered, and a place to say how it went. */
export function Assurance({ items }: { items: LevelItem[] }) {
  const [isRating, setRating] = useState(false);
  const [hasRated, setRated] = useState(false);
  // endsWith matches both 'documents' and 'basic-documents', so one decided kind is enough: basic
  // documents that are verified open the offer even while the others are 'empty'. A status such as
  // 'temporarily_verified' is neither proved nor rejected and doesn't count.
  const isDecided = items.some(
    item => item.verifyFor.endsWith('documents') && (isProved(item) || item.status === 'rejected'),
  );
  const close = () => setRating(false);
  return (
    <View style={styles.block}>
      <Icon name="shield-check" size={18} color="primaryA" />
      <View style={styles.words}>
        <VText type="l4" color="text600">
          {translate('kyc_privacy')}
        </VText>
        <RootLink isTarget to={{ type: 'root.kyc.faq' }}>
          <View style={styles.link}>
            <VText type="l4" bold color="primaryA">
              {translate('kyc_questions')}
            </VText>
            <Icon name="chevron-right" size={16} color="primaryA" />
          </View>
        </RootLink>
        {isDecided && !hasRated && (
          <NotScrollTopAnchor fontSize={13} onClick={() => setRating(true)}>
            {translate('kyc_rating_open')}
          </NotScrollTopAnchor>
        )}
      </View>
      <KycRatingDialog
        isOpened={isRating}
        onClose={close}
        onSent={() => {
          close();
          setRated(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  words: { flex: 1, alignItems: 'flex-start', gap: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
