import { StyleSheet, View } from 'react-native';
import { renderAlert } from '../../create';
import { useSwapOutcome } from './useSwapOutcome';

/** Tells beside the button that a swap is on its way, or why it is not: there it is in sight on every screen. */
export function SwapFormAlert() {
  const alert = renderAlert(useSwapOutcome());
  return (
    <View aria-live="polite" style={alert && styles.place}>
      {alert}
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginBottom: 12 } });
