import { StyleSheet } from 'react-native';

const DARK = '#27133A';
/** What lies over the whole page has the shell's own dark, whatever the coin's colour. */
export const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, backgroundColor: DARK },
  loading: { backgroundColor: 'rgba(39,19,58,0.95)' },
  content: { width: '100%', flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  logo: { width: 240, height: 70, alignItems: 'center', justifyContent: 'center' },
  logoText: { fontSize: 32, lineHeight: 40, fontWeight: '700', color: '#FFFFFF' },
  text: { maxWidth: 320, fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#FFFFFF' },
  picker: { width: '100%', maxWidth: 320, flexShrink: 1, borderRadius: 4, backgroundColor: '#FFFFFF' },
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  chosen: { backgroundColor: '#F5EFFA' },
  optionText: { flex: 1, fontSize: 16, lineHeight: 24, color: '#1D1627' },
  start: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  hint: { position: 'absolute', left: 0, bottom: 0, width: 100, height: 100, opacity: 0.2 },
});
