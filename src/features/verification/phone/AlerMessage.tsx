/*
 * Draws a message as a coloured line, or as the classic Alert while the new design is off; without
 * `error` it counts as a success.
 */
import { useServerEnv } from '@/core/env';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';

/** What came of the last press. */
export function AlerMessage({ message, error }: { message: string; error?: boolean }) {
  const isNewer = useServerEnv('new_design_phone_verification_enabled', false);
  if (!isNewer) return <Alert variant={error ? 'danger' : 'success'}>{message}</Alert>;
  return (
    <VText type="l3" color={error ? 'red500' : 'green500'}>
      {message}
    </VText>
  );
}
