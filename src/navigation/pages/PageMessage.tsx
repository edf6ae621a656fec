/*
 * Draws an icon and a text in the middle, with a heading above the text and a button below it
 * where they are given. It holds no state and translates nothing: pages such as the one for
 * maintenance pass in finished words and decide what the button does.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  icon: string;
  /**
   * Without it the text follows the icon directly, and the page has no heading from here.
   */
  title?: string;
  text: string;
  /** What can be done about it. */
  button?: { title: string; onPress: Parameters<typeof Button>[0]['onPress'] };
}

/** Stands in the place of a page that cannot be shown. */
export const PageMessage = ({ icon, title, text, button }: Props) => (
  <Container>
    <View style={styles.page}>
      <Icon name={icon} size={40} color="violet200" />
      {title && (
        <VText heading={PAGE_HEADING} type="h2" align="center">
          {title}
        </VText>
      )}
      <VText type="l2" color="text600" align="center">
        {text}
      </VText>
      {button && <Button {...button} />}
    </View>
  </Container>
);

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 16, paddingVertical: 64 } });
