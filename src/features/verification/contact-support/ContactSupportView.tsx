import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate, withSpace } from '@/i18n';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Link } from '@/ui/classic/Link';
import { PlainText } from '@/ui/classic/PlainText';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface ContactSupportViewProps {
  onClick(): void;
  /** What stands before the link to the support team, with its space, on pages that know better help for a start. */
  via?: ReactNode;
}

/** Where to get help, and when. */
export const ContactSupportView = ({
  onClick,
  via = withSpace(translate('contact_support_via')),
}: ContactSupportViewProps) => (
  <Card testID="contact-support">
    <View style={styles.row}>
      <ImageSVG icon="support-chat" width={64} height={64} />
      <View style={styles.words}>
        <VText type="h6">{translate('contact_support_title')}</VText>
        <PlainText>
          {via}
          <Link testID="open-select-modal" onClick={onClick}>
            {translate('contact_support_online_support')}
          </Link>
        </PlainText>
        <PlainText>{translate('contact_support_slogan')}</PlainText>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
});
