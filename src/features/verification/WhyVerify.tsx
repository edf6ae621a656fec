import { View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { AlertSection } from '@/ui/kit/AlertSection';
import { isInReview } from './isInReview';
import { isRefusedForGood } from './isRefusedForGood';
import { verificationPage } from './verificationPage';

/**
 * Why somebody is asked for documents in the middle of something else. Whoever has handed them in, or was refused for
 * good, isn't asked.
 */
export function WhyVerify({ reason }: { reason: string }) {
  const user = useCurrentUser();
  const isBasic = verificationPage(user) === 'root.verifyBasicDocuments';
  if (isRefusedForGood(user) || isInReview(isBasic ? user?.basic_doc_status : user?.doc_status)) return null;
  return (
    <View style={{ marginBottom: 12 }}>
      <AlertSection hideCloseBtn content={reason} />
    </View>
  );
}
