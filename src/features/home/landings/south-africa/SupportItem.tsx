/*
 * Draws one support card whose button opens the card's link, or the support messenger when there
 * is none.
 */
import { StyleSheet, View } from 'react-native';
import { failureOf } from '@/core/http';
import { noticeError } from '@/core/toast';
import { openURL } from '@/platform/openURL';
import { displayIntercomMessenger } from '@/platform/supportMessenger';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  buttonText: string;
  imageUrl: string;
  /** Without one the card leads to our support team. */
  hyperlink?: string;
}

/**
 * The press handler drops this promise, so a failure has to be caught here; it ends as a toast
 * instead of an unhandled rejection.
 */
const chat = () =>
  displayIntercomMessenger().catch(error => noticeError(failureOf(error, 'support_not_reached').message));

/**
 * An empty hyperlink counts as none: '' opens the chat just as undefined does.
 */
export const SupportItem = ({ title, buttonText, imageUrl, hyperlink }: Props) => (
  <View style={styles.card}>
    <VImage src={imageUrl} width={200} height={200} resizeMode="contain" align="center" />
    <View style={styles.title}>
      <VText type="h5" bold align="center">
        {title}
      </VText>
    </View>
    <Button type="light" title={buttonText} onPress={() => (hyperlink ? openURL(hyperlink) : chat())} />
  </View>
);

/**
 * Cards grow from a basis of 260, so three in SupportView's row need 3 × 260 + 2 × 12 = 804 before
 * they wrap.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: 260,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  title: { minHeight: 64 },
});
