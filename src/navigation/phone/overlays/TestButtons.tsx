/*
 * Draws a small row of buttons through which an automated test can do what is hard to reach by
 * touch: go back, close the keyboard, empty the storage or restart the app. Each entry of one
 * table gives a button its test ID, letter and action.
 */
import { StackActions } from '@react-navigation/native';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { appAsyncStorage } from '@/platform/storage';
import { restartApp } from '@/platform/updates';
import { AppNavigatorRef } from '../refs';

const goBack = () => {
  // A navigator that is not mounted yet can't take an action, so an early press does nothing.
  if (AppNavigatorRef.isReady()) AppNavigatorRef.dispatch(StackActions.pop());
};
const clearStorage = async () => {
  // The keys are listed once and removed one after another; a key written meanwhile may stay.
  for (const key of await appAsyncStorage.getAllKeys()) await appAsyncStorage.removeItem(key);
};

const buttons = [
  { testID: 'header-back', label: 'B', press: goBack },
  { testID: 'dismiss-keyboard', label: 'K', press: () => Keyboard.dismiss() },
  { testID: 'clear-storage', label: 'C', press: () => void clearStorage() },
  { testID: 'restart-app', label: 'R', press: () => void restartApp() },
];

/** What automated tests need on every screen. */
export const TestButtons = () => (
  <View style={styles.row}>
    {buttons.map(({ testID, label, press }) => (
      <Pressable key={testID} testID={testID} onPress={press} style={styles.button}>
        <Text style={styles.label}>{label}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { position: 'absolute', zIndex: 999, top: 10, left: 10, width: 120, flexDirection: 'row', flexWrap: 'wrap' },
  button: { width: 20, height: 20, marginRight: 2, backgroundColor: '#888' },
  label: { fontSize: 20, lineHeight: 20, textAlign: 'center', color: '#fff' },
});
