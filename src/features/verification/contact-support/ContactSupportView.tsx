import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Link } from '@/ui/classic/Link';
import { PlainText } from '@/ui/classic/PlainText';
import { VText } from '@/ui/kit/VText';

interface ContactSupportViewProps {
  onClick(): void;
  /** What stands before the link to the support team, on pages that know better help for a start. */
  via?: ReactNode;
}

/** Where to get help, in a sentence. */
const Sentence = ({ onClick, via = translate('contact_support_via') }: ContactSupportViewProps) => (
  <PlainText>
    {via}{' '}
    <Link testID="open-select-modal" onClick={onClick}>
      {translate('contact_support_online_support')}
    </Link>
    {`. ${translate('contact_support_slogan')}`}
  </PlainText>
);

export const ContactSupportView = (props: ContactSupportViewProps) => (
  <Box variant="gray50" size="md" testID="contact-support">
    <View style={styles.row}>
      <ImageSVG icon="support-chat" width={100} height={75} />
      <View style={styles.words}>
        <PlainText bold>{translate('contact_support_title')}</PlainText>
        <Sentence {...props} />
      </View>
    </View>
  </Box>
);

export const ContactSupportViewV2 = ({ onClick }: ContactSupportViewProps) => (
  <Box noBorder shadowSize="md" testID="contact-support">
    <View style={styles.row}>
      <ImageSVG icon="support-chat" width={64} height={64} />
      <View style={styles.words}>
        <VText type="l2" bold>
          {translate('contact_support_title')}
        </VText>
        <Sentence onClick={onClick} />
      </View>
    </View>
  </Box>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
});
