/*
 * Gives the login steps a common look: a card with a heading, an optional icon and intro, and the
 * step's own controls below. `LoginCard` is the card alone, for pages that place it themselves;
 * `LoginStep` wraps it in a container and passes everything but `testID` on. The screen's width
 * decides the size of the card and the room around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseHeading } from '@/ui/base/BaseHeading';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Drawn above the title: the step only tells something. */
  icon?: string;
  /** It has gone well. */
  done?: boolean;
  title: string;
  /**
   * Its place is left out altogether when there is none. With an icon above, it is centred like
   * the title.
   */
  intro?: ReactNode;
  children?: ReactNode;
}

/** What a step of the way in is about, and what to do there. */
export const LoginCard = ({ icon, done, title, intro, children }: Props) => (
  <Card size={useMdScreen() ? 'xl' : 'md'} style={styles.card}>
    <View style={[styles.head, icon && styles.centred]}>
      {icon && (
        <View style={[styles.icon, done && styles.done]}>
          <Icon name={icon} size={32} color={done ? 'white' : 'primaryA'} />
        </View>
      )}
      <BaseHeading level={1} look={2} align={icon ? 'center' : undefined}>
        {title}
      </BaseHeading>
      {intro && (
        <VText type="l3" color="text600" align={icon ? 'center' : undefined}>
          {intro}
        </VText>
      )}
    </View>
    {children}
  </Card>
);

/** A page that is one step. */
export const LoginStep = ({ testID, ...card }: Props & { testID?: string }) => (
  <Container testID={testID}>
    <View style={[styles.step, useMdScreen() && styles.wide]}>
      <LoginCard {...card} />
    </View>
  </Container>
);

/**
 * The radius of 36 is half of 72, which makes the icon's ground a circle. `done` comes after
 * `icon` in the style list, so its green replaces the violet. `step` fills the width up to the 440
 * that `wide` allows: a container of 1000 shows a centred column of 440, one of 360 is filled.
 */
const styles = StyleSheet.create({
  card: { gap: 20 },
  head: { gap: 4 },
  centred: { alignItems: 'center' },
  icon: {
    width: 72,
    height: 72,
    marginBottom: 12,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.violet50,
  },
  done: { backgroundColor: COLORS.green500 },
  step: { width: '100%', alignSelf: 'center', paddingVertical: 16 },
  wide: { maxWidth: 440, paddingVertical: 56 },
});
