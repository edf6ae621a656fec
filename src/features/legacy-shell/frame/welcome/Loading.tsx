/*
 * Lays a large spinner over the page while loading, and draws nothing otherwise. ShellLoading
 * takes the flag from the store and passes it on to Loading.
 */
import { ActivityIndicator, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTexts } from '../../core/hooks';
import { selectIsLoading } from '../../core/selectors';
import { overlayLoadingContainerStyle } from '../../core/styles';
import { styles } from './styles';

export function Loading({ isLoading }: { isLoading: boolean }) {
  // Stands before the early return because React needs the same hooks at each render.
  const t = useTexts();
  if (!isLoading) return null;
  return (
    <View style={[styles.layer, styles.loading, overlayLoadingContainerStyle]}>
      <ActivityIndicator size="large" color="#FFFFFF" accessibilityLabel={t('other_loading')} />
    </View>
  );
}

/** Covers everything as long as the shell is busy with itself. */
export default function ShellLoading() {
  return <Loading isLoading={useSelector(selectIsLoading)} />;
}
