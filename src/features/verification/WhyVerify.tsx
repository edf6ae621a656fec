import { View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { AlertSection } from '@/ui/kit/AlertSection';
import { isRefusedForGood } from './isRefusedForGood';

/** Why somebody is asked for documents in the middle of something else. Whoever was refused for good isn't asked. */
export const WhyVerify = ({ reason }: { reason: string }) =>
  isRefusedForGood(useCurrentUser()) ? null : (
    <View style={{ marginBottom: 12 }}>
      <AlertSection hideCloseBtn content={reason} />
    </View>
  );
