/*
 * Tells the user that the camera check can't run here, and offers a button to the store page and
 * the support contact. isWebviewApp picks the wording in two places that have to agree: in the web
 * view the text is about the newest version and the button says update, elsewhere the button
 * offers the app. The button's action is the same in both cases.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { openStorePage } from '@/platform/review';
import { isWebviewApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import ContactSupportContainer from '../../contact-support';

/** The website has no camera flow: it leads to the phone app. */
export const NotSupported = () => (
  <Container>
    <Space size="4x" />
    <Box variant="white" size="lg" style={styles.words}>
      <VText type="h4" heading={1}>
        {translate('verify_document')}
      </VText>
      <VText>
        {translate(isWebviewApp ? 'vantorix_ekyc_only_support_newest_version' : 'vantorix_ekyc_not_supported')}
      </VText>
      <Button
        align="left"
        title={translate(isWebviewApp ? 'update' : 'ekyc_get_app')}
        onPress={() => void openStorePage()}
      />
      <ContactSupportContainer />
    </Box>
  </Container>
);

const styles = StyleSheet.create({ words: { gap: 16 } });
