import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectIsPhoneNumberVerified, useCurrentUser } from '@/core/session';
import { inOneText, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { isBarred } from '../../isBarred';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import { isUnfinished } from '../../isUnfinished';
import { ShareKycResultPage } from '../../share-kyc';
import { VerificationPage } from '../../VerificationPage';
import { DocumentList } from './DocumentList';
import { RejectedReasonsAlert } from './RejectedReasonsAlert';
import { RejectionPage } from './RejectionPage';
import { verifyDocumentWizard } from './slice';
import { WayOn } from './WayOn';

interface StatusSummaryPageProps {
  /** How what was handed in stands as a whole. */
  status?: string;
  /** Leads to what was refused, and to that alone. */
  onRetry?(): void;
  /** Inside another flow, which goes on by itself once everything is accepted. */
  isEmbedded?: boolean;
  /** These are the basic documents: trades need the others too. */
  moreFollows?: boolean;
}

/** Most are done sooner; nobody should sit and wait for it. */
const USUAL_MINUTES = 5;

/** How far it is to the first trade. */
const TRADING = {
  accepted: { last: 'documents_accepted_next', oneMore: 'documents_accepted_one_more' },
  checking: { last: 'documents_checking_next', oneMore: 'documents_checking_one_more' },
} as const;

/** What one sees after handing in documents: how they stand, how long it takes, and what comes next. */
export function StatusSummaryPage({ status, onRetry, isEmbedded, moreFollows }: StatusSummaryPageProps) {
  const { documentStatuses, documentStatusExplanations } = useSelector(verifyDocumentWizard.select);
  const hasPhone = useSelector(selectIsPhoneNumberVerified);
  const user = useCurrentUser();
  const saysHowLong = useServerEnv('show_estimated_doc_review_time');
  if (status === 'permanently_rejected') return <RejectionPage />;
  if (status === 'rejected')
    return (
      <VerificationPage
        testID="documents-refused"
        title={translate('documents_refused')}
        description={translate('documents_refused_next')}
        nextStep={onRetry && <Button fullWidth title={translate('documents_send_again')} onPress={onRetry} />}
      >
        <RejectedReasonsAlert
          docStatus={status}
          documentReasons={documentStatusExplanations}
          documentStatuses={documentStatuses}
        />
      </VerificationPage>
    );
  const isAccepted = status === 'verified';
  const mayGoOn = isKycEligibleStatus(status);
  // Nobody waits here for documents that they still have to send.
  const isLast = !moreFollows || (!mayGoOn && !isUnfinished(user?.doc_status));
  const next = TRADING[mayGoOn ? 'accepted' : 'checking'][isLast ? 'last' : 'oneMore'];
  // Documents bring no trades to somebody who is barred from them.
  const afterwards =
    !isBarred(user) &&
    (isEmbedded && !mayGoOn
      ? translate('documents_checking_go_on')
      : inOneText([!hasPhone && translate('documents_phone_missing'), (hasPhone || !isLast) && translate(next)]));
  // Whoever may go on meanwhile learns that the documents can still be refused.
  const isForNow = mayGoOn && !isAccepted;
  return (
    <ShareKycResultPage compactView>
      <VerificationPage
        testID={isAccepted ? 'documents-accepted' : 'documents-checking'}
        title={translate(isAccepted ? 'documents_accepted' : 'documents_checking')}
        description={inOneText([isForNow && translate('bank_not_verifiable_explanation_1'), afterwards])}
        nextStep={!isEmbedded && <WayOn />}
      >
        {!mayGoOn && saysHowLong && translate('ekyc_verify_document_about_minutes', { minutes: USUAL_MINUTES })}
        {/* Each document that somebody is looking at, or has looked at. */}
        <DocumentList documentStatuses={documentStatuses} isListed={status => status !== 'empty'} />
        {!isAccepted && (
          <View style={styles.reassurance}>
            <Icon name="shield-check" size={20} color="primaryA" />
            <VText type="l4" color="text600" style={styles.words}>
              {translate('documents_checking_leave')}
            </VText>
          </View>
        )}
      </VerificationPage>
    </ShareKycResultPage>
  );
}

const styles = StyleSheet.create({
  reassurance: { flexDirection: 'row', gap: 8 },
  words: { flexShrink: 1 },
});
