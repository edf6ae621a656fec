import { StyleSheet, View } from 'react-native';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

interface Props {
  email: string;
  link: string;
  description: string;
}

/** What to write about, and where to. The address has a line of its own: on a phone it would break beside other words. */
export const Mailbox = ({ email, link, description }: Props) => (
  <View style={styles.mailbox}>
    <VText type="l4" color="text600">
      {description}
    </VText>
    <CopiableArea value={email} name={email} inline noBorder textTruncate={false}>
      <ExternalLink href={link}>{email}</ExternalLink>
    </CopiableArea>
  </View>
);

const styles = StyleSheet.create({
  mailbox: { gap: 2, paddingVertical: 8, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
});
