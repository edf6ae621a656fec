/*
 * Shows the document status from the user's public profile, with a link to send more where that is
 * possible. The status in the user record serves as a signal: when it differs from the profile's,
 * the profile is fetched again. The fetch goes through the slice, and nothing is drawn until a
 * profile is there.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { CurrentUserRecord } from '@/core/session/records';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { verificationPage } from '@/features/verification/verificationPage';
import { translate } from '@/i18n';
import { isBuilt, RouteLink } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { fetchProfile } from './actions';
import { settingsProfile } from './slice';

/** How far the user's documents have got, and the way on. */
export function DocumentStatus({ user }: { user: CurrentUserRecord }) {
  const dispatch = useDispatch();
  const { profile } = useSelector(settingsProfile.select);
  const { username, doc_status: latest } = user;
  // A profile from an earlier visit is good until the documents have moved on.
  useEffect(() => {
    // The second test matters when neither side has a status: undefined equals undefined, yet
    // there is no profile. The profile is left out of the dependencies because a fetch clears it,
    // which would start the next fetch, and so on without end.
    if (profile?.doc_status !== latest || !profile) dispatch(fetchProfile({ username }));
  }, [username, latest]);
  if (!profile) return null;
  const { doc_status: status } = profile;
  const page = verificationPage(user);
  return (
    <View style={styles.status}>
      <VText bold>{translate('trader_documents')}</VText>
      <VText testID="doc-status" color={getDocStatusColor(status)}>
        {translate(`status_${status ?? 'empty'}`)}
      </VText>
      {!isKycEligibleStatus(status) && hasDocumentsToSend(user) && isBuilt(page) && (
        <RouteLink to={{ type: page }}>{translate(getUploadMessage(status))}</RouteLink>
      )}
    </View>
  );
}

/**
 * Both the colour and the link's text depend on this list: a status added here turns yellow and
 * asks for other documents.
 */
const IN_REVIEW = ['unverified', 'awaiting_review'];

function getDocStatusColor(status = '') {
  // The order decides: red is settled first, then green for eligible statuses, and what is in
  // neither group nor in review gets the plain text colour.
  if (['not_uploaded', 'empty', 'uploading'].includes(status)) return 'red500';
  if (isKycEligibleStatus(status)) return 'green600';
  return IN_REVIEW.includes(status) ? 'yellow500' : 'text800';
}

const getUploadMessage = (status = '') => (IN_REVIEW.includes(status) ? 'uploadOtherDocuments' : 'uploadDocuments');

const styles = StyleSheet.create({ status: { gap: 4 } });
