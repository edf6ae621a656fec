/*
 * Decides from the session whether to ask for a phone number, and sends the user to the
 * verification page on a press. The container reads the store and picks the text; the inner
 * component only draws what it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectIsLoggedIn, selectIsPhoneNumberVerified } from '@/core/session';
import { translate } from '@/i18n';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** Leads somebody without a phone number to proving one. The reason is a trade, unless another is given. */
export function VerifyPhoneNumberNoticeContainer({ reason }: { reason?: string }) {
  const stateGo = useStateGo();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isVerified = useSelector(selectIsPhoneNumberVerified);
  // The notice removes itself: once the session says that the number is verified, the next render
  // returns nothing.
  if (!isLoggedIn || isVerified) return null;
  // Only an absent reason is replaced by the one about trades; an empty string would be shown as
  // it is.
  return (
    <VerifyPhoneNumberNotice
      testID="verify-phone-notice"
      reason={reason ?? translate('verify_now_to_proceed_with_transaction')}
      onPress={() => stateGo({ type: 'root.phoneVerification' })}
    />
  );
}

interface NoticeProps {
  testID: string;
  reason: string;
  onPress(): void;
}

/**
 * Knows neither store nor navigation, so all it shows and does comes through its props.
 */
const VerifyPhoneNumberNotice = ({ testID, reason, onPress }: NoticeProps) => (
  <View testID={testID} style={styles.box}>
    <View style={styles.about}>
      <View style={styles.words}>
        <VText bold>{translate('verify_phone')}</VText>
        <VText type="l3">{reason}</VText>
      </View>
      <ImageSVG icon="phone-verification" width={48} height={48} />
    </View>
    <Button fullWidth title={translate('verify')} onPress={onPress} />
  </View>
);

/**
 * The words shrink, so a long reason wraps instead of pushing the picture out of the box.
 */
const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.yellow50 },
  about: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  words: { flexShrink: 1, gap: 4 },
});
