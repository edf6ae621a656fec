import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserName, useCurrentUser, useIsLoggedIn } from '@/core/session';
import { VerifyPhoneNumberNoticeContainer } from '@/features/verification/phone';
import { verificationPage } from '@/features/verification/verificationPage';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import type { PublicProfile } from '../records';
import { PeerCertify } from './PeerCertify';
import { ProfileBlocking } from './ProfileBlocking';
import { ProfileFeedbacks } from './ProfileFeedbacks';
import { Status } from './Status';
import { bankClass, documentClass, peerClass, phoneClass } from './statusClass';

/** How others judged a trader, and what the trader has proved. */
export function SummaryTable({ publicProfile: profile }: { publicProfile: PublicProfile }) {
  const { doc_status: documents, phone_number_status: phone, trading_volume: volume } = profile;
  const { bank_verification_status: bank, peer_certify_status: peers } = profile;
  const isMyself = useSelector(selectCurrentUserName) === profile.username;
  return (
    <View style={styles.summary}>
      {profile.feedback_summary && <ProfileFeedbacks {...profile.feedback_summary} />}
      <Facts>
        <Status label={translate('trader_documents')} status={documents} statusClass={documentClass(documents)} />
        <Status label={translate('trader_phone')} status={phone} statusClass={phoneClass(phone)} />
        <Status label={translate('trader_bank')} status={bank} statusClass={bankClass(bank)} />
        <Status label={translate('trader_peers')} status={peers} statusClass={peerClass(peers)} />
        {volume && (
          <Fact label={translate('tradeVolume')}>
            {Object.keys(volume).length === 0 ? (
              translate('trader_no_volume')
            ) : (
              <View style={styles.volumes}>
                {Object.entries(volume).map(([coin, amount]) => (
                  <CurrencyAmount key={coin} amount={amount} coinCurrency={coin} stripInsignificantZeros />
                ))}
              </View>
            )}
          </Fact>
        )}
      </Facts>
      {isMyself ? <OwnPapers profile={profile} /> : <Relation profile={profile} />}
    </View>
  );
}

/** Leads somebody who looks at their own profile to what is missing there. */
function OwnPapers({ profile }: { profile: PublicProfile }) {
  const user = useCurrentUser();
  const page = verificationPage(user);
  if (!user?.phone_number_verified) return <VerifyPhoneNumberNoticeContainer />;
  if (documentClass(profile.doc_status) === 'success' || !isBuilt(page)) return null;
  return <RootLink to={{ type: page }}>{translate('ekyc_identity_verification')}</RootLink>;
}

/** What the reader has to say about the trader; a stranger has nothing to say. */
function Relation({ profile }: { profile: PublicProfile }) {
  const { username, blocked_by_current_user, certified_by_current_user } = profile;
  if (!useIsLoggedIn()) return null;
  return (
    <View style={styles.relation}>
      {/* The yes needs the user's own code, which that page asks for. */}
      {isBuilt('root.actionConfirmationConfirm') && (
        <PeerCertify username={username} isCertified={certified_by_current_user} />
      )}
      <ProfileBlocking username={username} isBlocked={blocked_by_current_user} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  relation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  volumes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
});
