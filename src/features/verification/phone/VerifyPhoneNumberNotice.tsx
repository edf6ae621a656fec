import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectIsLoggedIn, selectIsPhoneNumberVerified } from '@/core/session';
import { translate } from '@/i18n';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** Leads somebody without a phone number to the first thing to prove. */
export function VerifyPhoneNumberNoticeContainer() {
  const stateGo = useStateGo();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isVerified = useSelector(selectIsPhoneNumberVerified);
  if (!isLoggedIn || isVerified) return null;
  return <VerifyPhoneNumberNotice testID="verify-phone-notice" onPress={() => stateGo({ type: 'root.kyc' })} />;
}

const VerifyPhoneNumberNotice = ({ testID, onPress }: { testID: string; onPress(): void }) => (
  <View testID={testID} style={styles.box}>
    <View style={styles.about}>
      <View style={styles.words}>
        <VText bold>{translate('verify_phone')}</VText>
        <VText type="l3">{translate('verify_now_to_proceed_with_transaction')}</VText>
      </View>
      <ImageSVG icon="phone-verification" width={48} height={48} />
    </View>
    <Button fullWidth title={translate('verify')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.yellow50 },
  about: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  words: { flexShrink: 1, gap: 4 },
});
