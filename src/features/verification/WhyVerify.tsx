import { View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { AlertSection } from '@/ui/kit/AlertSection';
import { hasDocumentsToSend } from './hasDocumentsToSend';

/**
 * Why somebody is asked for documents in the middle of something else. Whoever has handed them in, or was refused for
 * good, isn't asked.
 */
export function WhyVerify({ reason }: { reason: string }) {
  if (!hasDocumentsToSend(useCurrentUser())) return null;
  return (
    <View style={{ marginBottom: 12 }}>
      <AlertSection hideCloseBtn content={reason} />
    </View>
  );
}
