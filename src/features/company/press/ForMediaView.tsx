/*
 * Draws the box with the address for the media, which both press pages use. The caller gives the
 * address and may give a background: the newer page asks for white, the older one keeps the violet
 * default. The address is both the text and the mailto link.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import type { KitColor } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

interface Props {
  contactEmail: string;
  boxBgColor?: KitColor;
}

/** Whom journalists write to. */
export const ForMediaView = ({ contactEmail, boxBgColor = 'violet50' }: Props) => (
  <Box testID="media-contact" padding="6x" backgroundColor={boxBgColor} style={styles.box}>
    <VText heading={2} type="h4" align="center">
      {translate('media_contact')}
    </VText>
    <VText type="l2" align="center">
      {translate('media_contact_text')}
    </VText>
    <VText type="l2" align="center">
      <ExternalLink href={`mailto:${contactEmail}`}>{contactEmail}</ExternalLink>
    </VText>
  </Box>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 8 } });
