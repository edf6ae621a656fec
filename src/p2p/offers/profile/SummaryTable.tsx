/*
 * Lays out a loaded public profile: the feedback counts, four proofs with their status, and the
 * volume traded in each coin. Each status is shown as it came, next to a class worked out from it
 * by the matching function in statusClass. When the profile is the reader's own, a link to the
 * fitting verification page may follow.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserName, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { RootLink } from '@/ui/shared/RootLink';
import { Fact, Facts } from '../Facts';
import type { PublicProfile } from '../records';
import { ProfileFeedbacks } from './ProfileFeedbacks';
import { Status } from './Status';
import { bankClass, documentClass, peerClass, phoneClass } from './statusClass';
import { verificationPage } from './verificationPage';

/** How others judged a trader, and what the trader has proved. */
export function SummaryTable({ publicProfile: profile }: { publicProfile: PublicProfile }) {
  // A profile without trading_volume is treated like one with an empty map, so both end in the
  // sentence that there is no volume, and Object.keys is not called on undefined.
  const { doc_status: documents, phone_number_status: phone, trading_volume: volume = {} } = profile;
  const { bank_verification_status: bank, peer_certify_status: peers } = profile;
  // Compared by username, since that is what both the session and the public profile carry here.
  const isMyself = useSelector(selectCurrentUserName) === profile.username;
  return (
    <View style={styles.summary}>
      {profile.feedback_summary && <ProfileFeedbacks {...profile.feedback_summary} />}
      <Facts>
        <Status label={translate('trader_documents')} status={documents} statusClass={documentClass(documents)} />
        <Status label={translate('trader_phone')} status={phone} statusClass={phoneClass(phone)} />
        <Status label={translate('trader_bank')} status={bank} statusClass={bankClass(bank)} />
        <Status label={translate('trader_peers')} status={peers} statusClass={peerClass(peers)} />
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
      </Facts>
      {isMyself && <OwnPapers profile={profile} />}
    </View>
  );
}

/** Leads somebody who looks at their own profile to what is missing there. */
function OwnPapers({ profile }: { profile: PublicProfile }) {
  // The hook runs before the early return below, as React demands. Being a component of its own,
  // this part reads the current user just for people who look at themselves.
  const page = verificationPage(useCurrentUser(), profile);
  // Nothing is left to prove once the documents count as a success. The page is also checked with
  // isBuilt, so that no link leads to a page that this app does not have.
  if (documentClass(profile.doc_status) === 'success' || !isBuilt(page)) return null;
  return <RootLink to={{ type: page }}>{translate('ekyc_identity_verification')}</RootLink>;
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  volumes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
});
