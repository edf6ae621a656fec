import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { ScreenLayerProps } from './screenLayerRecord';
import { isIos } from './target';

let openLayers = 0;

/** Lies over the whole screen, and over the layers that were there before, until it is taken away. */
export function ScreenLayer({ leaves, onBack, children }: ScreenLayerProps) {
  const [isFirst] = useState(() => openLayers === 0);
  useEffect(() => {
    openLayers += 1;
    return () => {
      openLayers -= 1;
    };
  }, []);

  const content = (
    <KeyboardAvoidingView behavior="padding" style={styles.fill} pointerEvents={leaves ? 'none' : 'auto'}>
      {children}
    </KeyboardAvoidingView>
  );
  // iOS shows only one modal of a page at a time.
  if (isIos && !isFirst)
    return (
      <FullWindowOverlay>
        <View style={styles.fill} onStartShouldSetResponder={() => true}>
          {content}
        </View>
      </FullWindowOverlay>
    );
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={onBack}
    >
      {content}
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
