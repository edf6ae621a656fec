/*
 * Shows a two-column invitation to get the apps, with words on one side and the store links on the
 * other. Whether the reader is already in an app is worked out once, when the module loads, and in
 * that case the block renders nothing. Callers may therefore place it without checking first.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { exists as isInPhoneShell } from '@/navigation/shell-bridge/presence';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { DownloadAppLinks } from './DownloadAppLinks';

interface Props {
  onlyMobileApp?: boolean;
  /**
   * Both sizes go together: a caller's object replaces the default pair as a whole, so neither can
   * be left out.
   */
  textSize?: { vantorixText: number; tradeText: number };
}

/** Whoever reads this in an app has it already. */
const isForAppUser = isNativeApp || isInPhoneShell();

export function BlockDownloadApp({ onlyMobileApp, textSize = { vantorixText: 32, tradeText: 18 } }: Props) {
  if (isForAppUser) return null;
  return (
    <Container testID="download-app">
      <Row alignItems="center" verticalSpacing="xl">
        <Col lg={6}>
          <View style={styles.words}>
            <PlainText bold size={textSize.vantorixText}>
              {translate('vantorix_apps')}
            </PlainText>
            <PlainText size={textSize.tradeText}>{translate('trade_anytime_anywhere')}</PlainText>
          </View>
        </Col>
        <Col lg={6}>
          <DownloadAppLinks onlyMobileApp={onlyMobileApp} />
        </Col>
      </Row>
    </Container>
  );
}

const styles = StyleSheet.create({ words: { gap: 24 } });
