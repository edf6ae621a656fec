/*
 * Puts the ways of sharing a referral link into one block: an optional copy field, a share button,
 * a QR code and an optional mail field. The invitation text comes from one hook and goes to both
 * the share sheet and the QR dialog, so the two read alike. Mails go through the store: the field
 * dispatches an action, and the sharing slice gives back whether one is under way and which
 * address was invited. That slice has to be registered before this renders, which the folder's
 * index does while loading the view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { share } from '@/platform/share';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { sendReferralEmail } from './actions';
import { EmailInput } from './EmailInput';
import { QrCodeButton } from './QrCodeButton';
import { referralSharing } from './slice';
import { useInvitation } from './useInvitation';

export interface ReferralProgramSharingProps {
  referralUrl: string;
  /** For the statistics: which of the user's links is shared. */
  referralLinkId?: number;
  shareButtonContent?: ReactNode;
  titleTranslationKey?: string;
  /**
   * Runs in addition to the built-in event, on a press of the share button and on a copy of the
   * link; the QR code and the mail do not call it.
   */
  onShareTracking?(): void;
  /** With "link" the address itself can be read and copied. */
  layout?: 'button' | 'link';
  sendEmail?: boolean;
  size?: 'sm' | 'md';
  /**
   * Lets the share button take the free width of the row; the QR button keeps its own size.
   */
  fullWidth?: boolean;
}

/** Everything by which a friend can be reached: the address, its code to scan, the share sheet and a mail. */
export function ReferralProgramSharing({
  referralUrl,
  referralLinkId,
  shareButtonContent = translate('referral_share'),
  titleTranslationKey,
  onShareTracking,
  layout = 'button',
  sendEmail = true,
  size = 'md',
  fullWidth,
}: ReferralProgramSharingProps) {
  const dispatch = useDispatch();
  // `invited` is set as soon as a mail is asked for and dropped if it fails, so the same address
  // can then be tried again.
  const { sending, invited } = useSelector(referralSharing.select);
  const message = useInvitation();
  const buttonSize = size === 'sm' ? 'small' : 'large';
  const track = () => {
    sendEventLog('share_referral_link', { referral_link_id: referralLinkId });
    onShareTracking?.();
  };
  const shareLink = () => {
    // Counted before the share sheet opens, so a sheet that is dismissed is counted too.
    track();
    void share({ title: translate('invite_friend'), message, address: referralUrl });
  };
  return (
    <View style={styles.block}>
      {titleTranslationKey && <VText bold>{translate(titleTranslationKey)}</VText>}
      {layout === 'link' && (
        <CopiableArea
          testID="referral-link"
          value={referralUrl}
          name={translate('referral_link')}
          textTruncate={false}
          onCopy={track}
        />
      )}
      <View style={styles.buttons}>
        <View style={[styles.share, fullWidth && styles.wide]}>
          <Button size={buttonSize} title={shareButtonContent} onPress={shareLink} />
        </View>
        <QrCodeButton size={buttonSize} url={referralUrl} invitation={message} />
      </View>
      {sendEmail && (
        <EmailInput
          sending={sending}
          invited={invited}
          onSubmit={invitation => dispatch(sendReferralEmail(invitation))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Long words break onto a second line before the code leaves the card.
  share: { flexShrink: 1 },
  wide: { flexGrow: 1 },
});
