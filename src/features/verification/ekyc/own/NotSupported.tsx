/*
 * Fills the shared verification page where the camera flow can't run. isWebviewApp picks both the
 * description and the title of the store button, so the two have to change together: the webview
 * app is told to update, a browser to get the app. The store is opened in either case. Another way
 * stands below that button, and refused documents are listed in the body of the page.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { openStorePage } from '@/platform/review';
import { isWebviewApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import ContactSupportContainer from '../../contact-support';
import { VerificationPage } from '../../VerificationPage';
import { RefusedDocuments } from '../provider/RefusedDocuments';
import { AnotherWay } from './AnotherWay';

/** The website has no camera flow: it leads to the phone app, or to a way that needs none. */
export const NotSupported = () => (
  <VerificationPage
    testID="own-camera-elsewhere"
    title={translate('verify_document')}
    description={translate(isWebviewApp ? 'vantorix_ekyc_only_support_newest_version' : 'vantorix_ekyc_not_supported')}
    nextStep={
      <View style={styles.ways}>
        <Button
          fullWidth
          title={translate(isWebviewApp ? 'update' : 'ekyc_get_app')}
          onPress={() => void openStorePage()}
        />
        <AnotherWay />
      </View>
    }
    help={<ContactSupportContainer />}
  >
    <RefusedDocuments />
  </VerificationPage>
);

const styles = StyleSheet.create({ ways: { gap: 8 } });
