import { StyleSheet, View } from 'react-native';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Absent where the phone's header says it. */
  title?: string;
  text: string;
}

/** What a page is about, in one sentence, on a dark ground. */
export function PageOpening({ title, text }: Props) {
  const isWide = useLgScreen();
  return (
    <View style={styles.opening}>
      {title && (
        <LandingTitle color="white" align="center">
          {title}
        </LandingTitle>
      )}
      <VText type={isWide ? 'l1' : 'l2'} color="lightPurple800" align="center">
        {text}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ opening: { alignSelf: 'center', maxWidth: 640, gap: 16 } });
