import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { deleteFlashMessage } from '@/core/flash/actions';
import type { FlashMessage } from '@/core/flash/records';
import { isWeb } from '@/platform/target';
import { Alert } from '@/ui/classic/Alert';

/** The notices in the order in which they came. A new one comes into view. */
export function FlashList({ messages }: { messages: FlashMessage[] }) {
  const dispatch = useDispatch();
  const place = useRef<View>(null);
  const count = messages.length;
  useEffect(() => {
    const element = place.current as unknown as HTMLElement | null;
    if (isWeb && count > 0) element?.scrollIntoView?.({ block: 'end', inline: 'nearest', behavior: 'smooth' });
  }, [count]);

  return (
    <View ref={place} testID="flash-messages" role="status" style={styles.notices}>
      {messages.map(({ id, type, message }, at) => (
        // A name that its giver uses twice is listed twice.
        <Alert key={`${id} ${at}`} variant={type} dismissible onDismiss={() => dispatch(deleteFlashMessage(id))}>
          {message}
        </Alert>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ notices: { gap: 8, paddingVertical: 12 } });
