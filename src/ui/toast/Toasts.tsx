/*
 * Draws the list that useToasts gives, oldest on top, and answers a tap with toaster.hide for that
 * id. The list lives outside React, so each mounted copy shows the same notices, on the page or
 * over a modal. A notice that leaves stays in the list, marked by leaves, until its
 * animationDuration is over.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { statusBarHeight } from '@/platform/bars';
import { isNativeApp } from '@/platform/target';
import { Arrival } from '../base/Arrival';
import { floating } from '../base/floating';
import { Alert } from '../classic/Alert';
import { Message } from '../classic/Message';
import { toaster, useToasts } from './toasts';

/** The notices on the screen, one under the other. A tap puts one away. */
export const Toasts = () => (
  <View pointerEvents="box-none" style={styles.place}>
    {useToasts().map(({ id, type, message, leaves, animationDuration }) => (
      <Arrival key={id} from="above" leaves={leaves} time={animationDuration} style={styles.toast}>
        <Pressable role="alert" aria-live="assertive" tabIndex={-1} onPress={() => toaster.hide(id)}>
          <Alert variant={type}>
            <Message message={message} textSize={16} type={type} />
          </Alert>
        </Pressable>
      </Arrival>
    ))}
  </View>
);

/**
 * In the native app the notices start at least 30 from the top: a status bar of 24 gives 30, one
 * of 47 gives 47.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: isNativeApp ? Math.max(30, statusBarHeight) : 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: 8,
    padding: 12,
  },
  toast: { width: '100%', maxWidth: 480, borderRadius: 4, ...floating },
});
