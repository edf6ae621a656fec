/*
 * Draws the flash messages of the store as dismissible alerts and scrolls to their end when their
 * number changes. Dismissing one dispatches its id, and the shorter list comes back through the
 * selector.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectFlashMessages } from '@/core/flash';
import { deleteFlashMessage } from '@/core/flash/actions';
import { Container } from '@/ui/base/Container';
import { Alert } from '@/ui/components/Alert';

/** The notices of the page, in the order in which they came. A new one comes into view. */
export function FlashMessages() {
  const messages = useSelector(selectFlashMessages);
  const dispatch = useDispatch();
  const place = useRef<View>(null);
  const count = messages.length;
  // Depends on the number alone: going from one notice to two scrolls, an equal number doesn't.
  useEffect(() => {
    const element = place.current as unknown as HTMLElement | null;
    if (count > 0) element?.scrollIntoView?.({ block: 'end', inline: 'nearest', behavior: 'smooth' });
  }, [count]);

  // This return stands after the hooks, which React needs in the same order on each render.
  if (count === 0) return null;
  return (
    <Container>
      <View ref={place} testID="flash-messages" role="status" style={styles.notices}>
        {messages.map(({ id, type, message }) => (
          <Alert key={id} variant={type} dismissible onDismiss={() => dispatch(deleteFlashMessage(id))}>
            {message}
          </Alert>
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ notices: { gap: 8, paddingTop: 16 } });
