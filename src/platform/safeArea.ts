/** The edges of the screen that the phone itself needs: notch, corners, home bar. */
export { SafeAreaProvider, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
