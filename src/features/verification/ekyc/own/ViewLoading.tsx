import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spin } from '@/ui/kit/Spin';

interface Props {
  loading: boolean;
  /** Called once, when this is first shown. */
  onLoad?: () => void;
  children: ReactNode;
}

/** What is shown can't be touched while something of it is on its way. */
export function ViewLoading({ loading, onLoad, children }: Props) {
  useEffect(() => onLoad?.(), []);
  return (
    <View style={styles.fill}>
      {children}
      {loading && (
        <View style={styles.layer}>
          <Spin size="large" color="#FFFFFF" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
