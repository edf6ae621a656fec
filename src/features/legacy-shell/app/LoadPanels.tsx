/*
 * Holds the two notices `WebViewBase` shows about a load: one replaces the page after an error,
 * the other lies over its lower edge while it is slow. Both take the main colour as background and
 * derive a text colour from it. The error panel reads the store and sends its retry and reset
 * there; the slow panel has nothing to press.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { forceRetryWithBackupDomainsAction, resetAppAction } from '../core/actions';
import { shadeColor, textOn } from '../core/colors';
import { useMainColor, useTexts } from '../core/hooks';
import { SvgIcon } from '../core/SvgIcon';
import { selectWebViewState } from '../core/selectors';

/** In place of a page that did not come. */
export function ErrorPanel() {
  const dispatch = useDispatch();
  // While `retrying` is true, the button is swapped for one without `onPress`, so a second press
  // cannot start another retry. The reset button stays usable throughout.
  const { retrying } = useSelector(selectWebViewState);
  const backgroundColor = useMainColor();
  const t = useTexts();
  const color = textOn(backgroundColor);
  return (
    <View style={[styles.error, { backgroundColor }]} role="alert">
      <Text style={[styles.title, { color }]}>{t('error_loading_page')}</Text>
      <Text style={[styles.text, { color }]}>{t('error_loading_page_desc')}</Text>
      {retrying ? (
        <PanelButton title={t('other_loading')} />
      ) : (
        <PanelButton
          title={t('other_retry')}
          icon="refresh"
          onPress={() => void dispatch(forceRetryWithBackupDomainsAction())}
        />
      )}
      <PanelButton title="Reset App" onPress={() => void dispatch(resetAppAction())} />
    </View>
  );
}

/**
 * A missing `onPress` is what disables the button; there is no separate flag for it.
 */
function PanelButton({ title, icon, onPress }: { title: string; icon?: 'refresh'; onPress?(): void }) {
  // The shade sets the button off from the panel, which has the unshaded main colour. The text
  // colour is therefore worked out again from the shaded one.
  const backgroundColor = shadeColor(useMainColor(), 0.3);
  const color = textOn(backgroundColor);
  return (
    <Pressable role="button" disabled={!onPress} onPress={onPress} style={[styles.button, { backgroundColor }]}>
      <Text style={{ color }}>{title}</Text>
      {icon && <SvgIcon name={icon} width={16} height={16} color={color} />}
    </Pressable>
  );
}

/** Over the lower edge of a page that takes its time; the page can be used above it. */
export function SlowNetworkPanel() {
  const backgroundColor = useMainColor();
  const t = useTexts();
  const color = textOn(backgroundColor);
  return (
    <View style={[styles.slow, { backgroundColor }]} role="status">
      <Text style={[styles.title, { color }]}>{t('slow_loading_page')}</Text>
      <Text style={[styles.text, { color }]}>{t('slow_loading_page_desc')}</Text>
    </View>
  );
}

/**
 * `slow` needs its `zIndex`: `WebViewBase` places the panel before the page, and later siblings
 * are drawn over earlier ones. `error` fills the space by `flex`, as no page is beside it.
 */
const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    minWidth: 160,
    marginHorizontal: 15,
    padding: 10,
    borderRadius: 10,
  },
  slow: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 80,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
