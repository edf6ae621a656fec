/*
 * Lists what a trader has proved as coloured facts, followed by partners and volume where the
 * profile has them. Each status reaches Status in two forms: as the server's word, which decides
 * the text, and through a function of statusClass, which decides the colour. When readers look at
 * their own profile, OwnPapers adds what they can still do about it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatNumber } from '@/core/amounts';
import { selectCurrentUserName, useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { VerifyPhoneNumberNoticeContainer } from '@/features/verification/phone';
import { verificationPage } from '@/features/verification/verificationPage';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import type { PublicProfile } from '../records';
import { Status } from './Status';
import { bankClass, documentClass, peerClass, phoneClass } from './statusClass';

/** What a trader has proved, and how much they have traded. */
export function SummaryTable({ publicProfile: profile }: { publicProfile: PublicProfile }) {
  const { doc_status: documents, phone_number_status: phone, trading_volume: volume } = profile;
  // A partner count of 0 is still shown, as only undefined leaves that fact out. Volume has two
  // kinds of nothing: absent hides the fact, while an empty object is shown as no volume.
  const { bank_verification_status: bank, peer_certify_status: peers, trade_partners_count: partners } = profile;
  const isMyself = useSelector(selectCurrentUserName) === profile.username;
  return (
    <View style={styles.summary}>
      <Facts>
        <Status label={translate('trader_documents')} status={documents} statusClass={documentClass(documents)} />
        <Status label={translate('trader_phone')} status={phone} statusClass={phoneClass(phone)} />
        <Status label={translate('trader_bank')} status={bank} statusClass={bankClass(bank)} />
        <Status label={translate('trader_peers')} status={peers} statusClass={peerClass(peers)} />
        {partners !== undefined && <Fact label={translate('partnerCount')}>{formatNumber(partners)}</Fact>}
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
      {isMyself && <OwnPapers profile={profile} />}
    </View>
  );
}

/** Leads somebody who looks at their own profile to what is missing there. */
function OwnPapers({ profile }: { profile: PublicProfile }) {
  const user = useCurrentUser();
  // This runs before the check for a user, so verificationPage has to cope with nobody being
  // there.
  const page = verificationPage(user);
  // The phone comes first: until it is verified, the link to the documents is not offered. An
  // absent user ends here too, so the next line can count on having one.
  if (!user?.phone_number_verified) return <VerifyPhoneNumberNoticeContainer />;
  // No link when the documents already count, when there is nothing to send, or when the page is
  // not built in. "temporarily_verified" is a success here as well, whereas "rejected" is not and
  // may still lead to the link.
  if (documentClass(profile.doc_status) === 'success' || !hasDocumentsToSend(user) || !isBuilt(page)) return null;
  return <RootLink to={{ type: page }}>{translate('ekyc_identity_verification')}</RootLink>;
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  volumes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
});
