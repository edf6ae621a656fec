/*
 * Draws the top of a position: its two coins, its title, its status and, if there is one, the
 * reason for that status.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { VText } from '@/ui/kit/VText';
import { getPositionTitle, PositionStatus } from '../position';
import type { AmmPosition } from '../records';

/**
 * Status and reason share a polite live region, so that a screen reader announces a change that
 * comes while the page is open. The explanation is a translation key, not finished text.
 */
export const PositionHead = ({ position }: { position: AmmPosition }) => (
  <View style={styles.head}>
    <TwoOverlappedIcons leftIcon={position.token0} rightIcon={position.token1} iconSize={32} />
    <VText heading={2} type="h4">
      {getPositionTitle(position)}
    </VText>
    <View aria-live="polite" style={styles.standing}>
      <PositionStatus position={position} />
      {position.status_explanation && (
        <VText color="text600">{`${beforeValue(translate('reason'))}${translate(position.status_explanation as string)}`}</VText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({ head: { gap: 8 }, standing: { gap: 8 } });
