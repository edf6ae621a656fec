/*
 * Draws one numbered step towards buying the token. The caller decides how the step stands, and
 * the card turns that into its gradient, a check mark or a button.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { openURL } from '@/platform/openURL';
import { LinearGradientView } from '@/ui/classic/LinearGradientView';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useProjectLinks } from '../project';
import type { SaleStep } from './steps';

/**
 * Two equal neighbours give a stretch of plain colour between them.
 */
const activeLinearColor = ['#9354AC', '#9354AC', '#41225D', '#27133A', '#27133A', '#27133A'];
const unActiveLinearColor = ['#3F2D4F', '#41225D', '#27133A', '#27133A'];

interface Props extends SaleStep {
  number: number;
  /**
   * NextStep never sets this together with `isDone`. Both are false for a later step, and for the
   * verification when there is nothing left to send.
   */
  isNext: boolean;
  isDone: boolean;
}

export function StepCard({ number, title, text, button, to, isNext, isDone }: Props) {
  const stateGo = useStateGo();
  // Used for a step without `to`, whose button opens the project's site instead of a page of the
  // app.
  const { website } = useProjectLinks();
  return (
    <LinearGradientView colors={isNext ? activeLinearColor : unActiveLinearColor} angle={180} style={styles.card}>
      <View style={styles.title}>
        <VText heading={3} type="h5" color="white">{`${number}. ${title}`}</VText>
        {isDone && <Icon name="check" size={20} color="white" />}
      </View>
      <VText color="lightPurple800">{text}</VText>
      {isNext && <Button title={button} onPress={() => void (to ? stateGo(to) : openURL(website))} />}
    </LinearGradientView>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: 260, gap: 12, padding: 24, borderRadius: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
