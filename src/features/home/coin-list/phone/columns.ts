import { StyleSheet } from 'react-native';

/** The columns of the phone's list, for its head and its rows. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  coin: { width: 110 },
  chart: { flex: 1 },
  // The courses beside it are equally long, whatever a coin costs.
  price: { minWidth: 116, alignItems: 'flex-end' },
});
