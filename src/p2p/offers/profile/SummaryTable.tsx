import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserName, useCurrentUser, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { Fact, Facts } from '../Facts';
import type { PublicProfile } from '../records';
import { PeerCertify } from './PeerCertify';
import { ProfileBlocking } from './ProfileBlocking';
import { ProfileFeedbacks } from './ProfileFeedbacks';
import { Status } from './Status';
import { bankClass, classColors, documentClass, feedbackClass, peerClass, phoneClass } from './statusClass';
import { TradingSummary } from './TradingSummary';
import { verificationPage } from './verificationPage';

/** What a trader has proved and done, and what the reader can say about them. */
export function SummaryTable({ publicProfile: profile }: { publicProfile: PublicProfile }) {
  const { username, feedback_summary: feedbacks } = profile;
  const isMyself = useSelector(selectCurrentUserName) === username;
  return (
    <View style={styles.summary}>
      <Facts>
        {feedbacks && (
          <Fact label={translate('trader_reviews')}>
            <View style={styles.feedbacks}>
              <ProfileFeedbacks {...feedbacks} />
              {feedbacks.avg > 0 && (
                <VText bold color={classColors[feedbackClass(feedbacks.avg) ?? 'base']}>
                  {translate('trader_good_reviews', { percent: feedbacks.avg })}
                </VText>
              )}
            </View>
          </Fact>
        )}
        <Status
          label={translate('trader_documents')}
          status={profile.doc_status}
          statusClass={documentClass(profile.doc_status)}
        />
        <Status
          label={translate('trader_phone')}
          status={profile.phone_number_status}
          statusClass={phoneClass(profile.phone_number_status)}
        />
        <Status
          label={translate('trader_bank')}
          status={profile.bank_verification_status}
          statusClass={bankClass(profile.bank_verification_status)}
        />
        <Status
          label={translate('trader_peers')}
          status={profile.peer_certify_status}
          statusClass={peerClass(profile.peer_certify_status)}
        />
        <TradingSummary
          volume={profile.trading_volume}
          tradesReleased={profile.released_trades_count}
          partnersTraded={profile.trade_partners_count}
        />
      </Facts>
      {isMyself ? <OwnPapers profile={profile} /> : <Relation profile={profile} />}
    </View>
  );
}

/** Leads somebody who looks at their own profile to what is missing there. */
function OwnPapers({ profile }: { profile: PublicProfile }) {
  const page = verificationPage(useCurrentUser(), profile);
  if (documentClass(profile.doc_status) === 'success' || !isBuilt(page)) return null;
  return <RootLink to={{ type: page }}>{translate('ekyc_identity_verification')}</RootLink>;
}

/** What the reader has to say about the trader; a stranger has nothing to say. */
function Relation({ profile }: { profile: PublicProfile }) {
  const { username, blocked_by_current_user, certified_by_current_user } = profile;
  if (!useIsLoggedIn()) return null;
  return (
    <View style={styles.relation}>
      <ProfileBlocking username={username} isBlocked={blocked_by_current_user} />
      {/* The yes needs the user's own code, which that page asks for. */}
      {isBuilt('root.actionConfirmationConfirm') && (
        <PeerCertify username={username} isCertified={certified_by_current_user} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  feedbacks: { alignItems: 'flex-end', gap: 4 },
  relation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
});
