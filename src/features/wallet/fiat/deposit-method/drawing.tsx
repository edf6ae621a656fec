/*
 * Provides two interchangeable sets of components for the deposit pages, and a hook that picks one
 * by the user's setting. The classic set has the type of the newer one, so a piece added or
 * changed there must be matched here to compile. Both versions of Choice guard their presses and
 * share one row layout, which is handed the set's own text component. The sets are built once,
 * outside rendering, so React sees the same component types each time and keeps their state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Box as OlderBox } from '@/ui/classic/Box';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { CornerTag } from '@/ui/kit/CornerTag';
import { VText } from '@/ui/kit/VText';

interface WordsProps {
  bold?: boolean;
  children: ReactNode;
}

interface ChoiceProps {
  icon: string;
  title: ReactNode;
  /** A second line. */
  note?: ReactNode;
  isChosen?: boolean;
  disabled?: boolean;
  /** Runs once, however fast somebody taps: each time would order another deposit. */
  onPress(): void;
  testID?: string;
}

interface ActionProps {
  title: string;
  /** The one thing to do here. */
  isMain?: boolean;
  onPress(): void;
  testID?: string;
}

/** Beside these pieces the two generations of the deposit are the same. */
const newer = {
  Words: ({ bold, children }: WordsProps) => (
    <VText type="l3" bold={bold}>
      {children}
    </VText>
  ),
  // The wallet's page stands on a card already.
  Panel: ({ children }: { children: ReactNode }) => <View style={styles.panel}>{children}</View>,
  // What is left in shown is just the icon, title and note for Content. The hook runs even for a
  // disabled choice, since hooks must be called in each drawing; disabling only withholds the
  // handler from the box.
  Choice({ onPress, disabled, isChosen, testID, ...shown }: ChoiceProps) {
    const { press } = usePressOnce(onPress);
    return (
      <Box
        padding="3x"
        backgroundColor="white"
        borderColor={isChosen ? 'primaryA' : 'gray200'}
        onPress={disabled ? undefined : press}
        testID={testID}
      >
        <Content {...shown} Words={newer.Words} />
        {isChosen && <CornerTag />}
      </Box>
    );
  },
  // isMain is taken out and turned into a button type; the rest fits the button as it is.
  Action: ({ isMain, ...button }: ActionProps) => (
    <Button fullWidth type={isMain ? 'primary' : 'light'} size="small" {...button} />
  ),
};

const classic: typeof newer = {
  Words: ({ bold, children }) => <PlainText bold={bold}>{children}</PlainText>,
  Panel: ({ children }) => <OlderBox size="md">{children}</OlderBox>,
  Choice({ onPress, disabled, isChosen, testID, ...shown }) {
    const { press } = usePressOnce(onPress);
    return (
      <OlderBox size="ms" variant="gray50" onPress={disabled ? undefined : press} testID={testID}>
        <Content {...shown} Words={classic.Words} />
        {isChosen && <CornerTag />}
      </OlderBox>
    );
  },
  // The older button knows no main action, so it becomes a filled "danger" one and the others an
  // outlined "tertiary".
  Action: ({ title, isMain, onPress, testID }) => (
    <VButton size="md" variant={isMain ? 'danger' : 'tertiary'} outline={!isMain} onClick={onPress} testID={testID}>
      {title}
    </VButton>
  ),
};

/** The pieces that the reader's generation draws a deposit with. */
export const useDrawing = () => (useSelector(selectUserP2PV2Enabled) ? newer : classic);

type ContentProps = Pick<ChoiceProps, 'icon' | 'title' | 'note'> & Pick<typeof newer, 'Words'>;

/**
 * A false or undefined note draws no second line. The middle column takes the spare width, which
 * keeps the arrow at the right edge.
 */
const Content = ({ icon, title, note, Words }: ContentProps) => (
  <View style={styles.row}>
    <Icon icon={icon} defaultIcon="bank" size={28} />
    <View style={styles.words}>
      <Words bold>{title}</Words>
      {note && <Words>{note}</Words>}
    </View>
    <Icon icon="chevron-right" size={16} />
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 8, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  words: { flex: 1 },
});
