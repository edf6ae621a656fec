import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** What a menu of the header shows. The keyboard and screen readers go on in it as soon as it is there. */
export function OpenPanel(props: ViewProps) {
  const panel = useRef<View>(null);
  useEffect(() => panel.current?.focus(), []);
  return <View ref={panel} tabIndex={-1} {...props} style={[styles.panel, props.style]} />;
}

const styles = StyleSheet.create({ panel: { outlineStyle: 'none' as 'solid' } });
