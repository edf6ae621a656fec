/*
 * Presents the whitepaper with a heading, a description and a button that opens its page within
 * the app. The screen's width changes the description alone.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** Leads to how the coin works, in detail. */
export function KovraAdvantages() {
  const stateGo = useStateGo();
  return (
    <Container>
      <View style={styles.part}>
        <VText heading={2} type="h3" align="center">
          KOVRA Whitepaper
        </VText>
        <View style={useLgScreen() && styles.half}>
          <VText align="center">{translate('kovra_whitepaper_description')}</VText>
        </View>
        <Button fullWidth title="WHITEPAPER" onPress={() => stateGo({ type: 'root.kovraWhitepaper' })} />
      </View>
    </Container>
  );
}

/**
 * On large screens the text takes half the width and is centred by alignSelf, while the button
 * outside this box keeps the full width.
 */
const styles = StyleSheet.create({ part: { gap: 24 }, half: { width: '50%', alignSelf: 'center' } });
