/*
 * Joins two edge markers and the test buttons into one layer. The markers' view fills the whole
 * screen, so it lets touches through to the app below.
 */
import { StyleSheet, View } from 'react-native';
import { TestButtons } from './TestButtons';
import { TestScreenEdgeView } from './TestScreenEdgeView';

/** Lies over every screen of test builds. */
export const TestOverlay = () => (
  <>
    <View pointerEvents="none" style={[styles.edges, StyleSheet.absoluteFill]}>
      <TestScreenEdgeView position="top" />
      <TestScreenEdgeView position="bottom" />
    </View>
    <TestButtons />
  </>
);

const styles = StyleSheet.create({ edges: { zIndex: 999, justifyContent: 'space-between' } });
