/*
 * Shows what would be shared and with which wallet, and sends the consent. An error in the shared
 * status puts a reload in place of everything else; without one, a frame as high as the window
 * holds the title, the scrolling terms and two choices. Agreeing dispatches a status to the
 * routine, while putting it off is left to the parent. The outcome isn't kept here: the parent
 * reads the shared status and decides whether the terms still stand.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { isNativeApp } from '@/platform/target';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { fetchShareKycResultStatus, submitShareKycResultStatus } from './actions';
import { SHARE_KYC_STATUSES } from './records';
import { useShareKycResultStatus } from './useShareKycResultStatus';
import { WalletAddress } from './WalletAddress';

interface ShareKycTermsProps {
  compactView?: boolean;
  /**
   * Picks both the sentence that is shown and the status that Agree sends. The two have to change
   * together, or people would agree to one thing and send another.
   */
  submitPhoneVerified?: boolean;
  /**
   * ShareKycResultPage notes this in its own state and sends nothing, so the terms can come back
   * when that page is mounted anew.
   */
  onLater(): void;
}

/** What is shared, with whom, and the button that agrees to it. */
export function ShareKycTerms({ compactView, submitPhoneVerified, onLater }: ShareKycTermsProps) {
  const dispatch = useDispatch();
  const { hasError, walletAddress } = useShareKycResultStatus();
  return (
    <Section size="sm" containerType={compactView ? 'compact' : 'normal'}>
      {hasError ? (
        <LoadFailed
          message={translate('share_kyc_result_error')}
          onReload={() => dispatch(fetchShareKycResultStatus())}
        />
      ) : (
        <Frame>
          <View style={styles.title}>
            <Icon name="share-kyc" size={64} color="primaryA" />
            <VText heading={PAGE_HEADING} type="h6" bold align="center">
              {translate('share_kyc_title')}
            </VText>
          </View>
          <ScrollView contentContainerStyle={styles.terms}>
            <Icon name="ekyc-verify" size={60} color="primaryA" />
            <VText type="l2" align="center">
              {translate(submitPhoneVerified ? 'share_phone_status_term' : 'share_kyc_result_term_1')}
            </VText>
            {walletAddress && <WalletAddress address={walletAddress} />}
          </ScrollView>
          <View style={styles.choices}>
            <Agree status={submitPhoneVerified ? SHARE_KYC_STATUSES.phoneSubmitted : SHARE_KYC_STATUSES.finished} />
            <Button fullWidth type="text" title={translate('share_kyc_later')} onPress={onLater} />
          </View>
        </Frame>
      )}
    </Section>
  );
}

/** As high as the screen, so that the button stands at its bottom. */
const Frame = (props: { children: ReactNode }) =>
  isNativeApp ? <PhoneFrame {...props} /> : <FullHeight {...props} taken={0} />;

/** Only phones have edges that aren't for content. */
function PhoneFrame({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  // `currentHeight` exists on Android alone, hence the 0 elsewhere. With edges of 47 and 34 on an
  // iPhone, 81 is taken.
  return <FullHeight taken={top + bottom + (StatusBar.currentHeight ?? 0)}>{children}</FullHeight>;
}

const HEADER = 100;
/**
 * Follows the window when it is turned or resized. A window of 844 with 81 taken leaves 844 - 81 -
 * 100 = 663.
 */
const FullHeight = ({ taken, children }: { taken: number; children: ReactNode }) => (
  <View style={{ height: useWindowDimensions().height - taken - HEADER }}>{children}</View>
);

function Agree({ status }: { status: 'finished' | 'phone_submitted' }) {
  const dispatch = useDispatch();
  const [isSending, setSending] = useState(false);
  const agree = () => {
    setSending(true); // ends with the terms: they are gone once it is done, and after a failure they begin anew
    dispatch(submitShareKycResultStatus(status));
  };
  return <Button fullWidth loading={isSending} title={translate('share_kyc_result')} onPress={agree} />;
}

/**
 * `flexGrow` lets short terms fill the room between title and buttons; longer ones scroll within
 * it.
 */
const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 24, marginBottom: 24 },
  terms: { flexGrow: 1, alignItems: 'center', gap: 24, paddingBottom: 16 },
  choices: { gap: 8 },
});
