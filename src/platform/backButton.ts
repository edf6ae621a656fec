import { BackHandler } from 'react-native';

/** Takes over the phone's own way back until the returned function is called. */
export function listenBackButton(goBack: () => void): () => void {
  const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return remove;
}
