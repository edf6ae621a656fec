import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { serverSeconds } from '@/core/clock';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { phoneVerifyWizard } from '../phone';
import type { PhoneNumberStatusProps } from './PhoneNumberStatus';

interface Props extends Pick<PhoneNumberStatusProps, 'showEmptyMessage' | 'goToActionElement'> {
  onVerify(): void;
}

const link = ({ onClick }: { onClick(): void }) => (
  <Button type="text" size="small" paddingHorizontal="0x" title={translate('verify')} onPress={onClick} />
);

/** So long a code is good for sure once another one could be asked for, in seconds. */
const GOOD_FOR = 4 * 60;

/** Whoever has begun already only has to enter the code, as long as it is good. */
export function NumberToVerify({ showEmptyMessage = true, goToActionElement = link, onVerify }: Props) {
  const { step, verifyingPhoneNumber: number, ...code } = useSelector(phoneVerifyWizard.select);
  const isAwaited = step === 'code' && serverSeconds() < code.otpRequestCountdownEndedAtTimestamp + GOOD_FOR;
  return (
    <View style={styles.lines}>
      {showEmptyMessage && (
        <VText type="l3" color="text600">
          {isAwaited ? translate('phone_code_awaited', { number }) : translate('needAddPhone')}
        </VText>
      )}
      {goToActionElement({ onClick: onVerify })}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { alignItems: 'flex-start', gap: 4 } });
