/*
 * Draws the top bar of a game screen: a back button whose action the caller gives, a button to the
 * list of games, and a centred title. Its lengths mostly pass through the game's scaling, so the
 * bar grows with the screen.
 */
import { Pressable, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ROOM_ABOVE } from '@/navigation/phone/browser/NavBar';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { StyleSheet, scale } from './scaledStyles';

interface Props {
  title: string;
  onBack(): void;
}

/** Back, the other games, and where one is. */
export function NavBar({ title, onBack }: Props) {
  const stateGo = useStateGo();
  return (
    <View style={[styles.bar, { paddingTop: ROOM_ABOVE }]}>
      <Pressable role="button" aria-label={translate('back')} onPress={onBack} style={styles.button}>
        <Icon name="left-open" size={scale(24)} color="white" />
      </Pressable>
      <Pressable
        role="button"
        aria-label={translate('gamehub')}
        onPress={() => stateGo({ type: 'root.gamehub.items' })}
        style={styles.button}
      >
        <Icon name="game" size={scale(24)} color="white" />
      </Pressable>
      <View style={styles.title}>
        <VText heading={1} bold align="center" color="white" size={scale(16)} style={{ textTransform: 'capitalize' }}>
          {title}
        </VText>
      </View>
      {/* As much as stands on the other side: the title is in the middle. */}
      <View style={styles.blank} />
    </View>
  );
}

/**
 * Lengths are in the measure of the drawings, 375 wide. `blank` must equal both buttons together,
 * 48 + 48 = 96, or the title leaves the middle; at a width of 414 that is 53 + 53 = 106. `title`
 * takes the remaining room through `flex`, which is not scaled.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  blank: { width: 96 },
});
