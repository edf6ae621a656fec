import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { inSeries, translate } from '@/i18n';
import { Drawing } from '@/platform/Drawing';
import { movement } from '@/platform/movement';
import { disc } from '@/ui/base/disc';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { WheelFace } from './WheelFace';

/** What belongs to the campaign; callers hand it on as it is. */
export interface OptionSpinWheel {
  /** What each slot holds, clockwise from the top. */
  gifts: string[];
  /** The servers are drawing. */
  isDrawing: boolean;
}

interface WheelProps extends OptionSpinWheel {
  /** The user is known to have a turn. Without it the wheel can be spun too: the servers decide. */
  hasTurn?: boolean;
  /** The slot to stop on. As soon as it is known, the wheel turns there. */
  giftSelected?: number;
  onStart(): void;
  onWin(): void;
}

/** In ms. */
const RIDE = 4000;
const TURNS = 5;

/** A wheel of gifts. It turns once the gift is drawn, so it never turns for nothing. */
export function Wheel({ gifts, isDrawing, hasTurn, giftSelected, onStart, onWin }: WheelProps) {
  const [angle, setAngle] = useState(0);
  const size = Math.max(0, Math.min(useWindowDimensions().width - 64, 360));
  const isTurning = giftSelected !== undefined;
  const time = movement(RIDE);

  useEffect(() => {
    if (giftSelected === undefined) return;
    const place = (360 / gifts.length) * giftSelected;
    setAngle(now => 360 * (Math.ceil(now / 360) + (time ? TURNS : 1)) - place);
    const end = setTimeout(onWin, time);
    return () => clearTimeout(end);
  }, [giftSelected]);

  const ride = { transitionProperty: 'transform', transitionDuration: `${time}ms`, transitionTimingFunction: SLOWING };
  return (
    <View style={styles.place}>
      <View role="img" aria-label={translate('wheel_gifts', { gifts: inSeries([...new Set(gifts)]) })}>
        <View style={styles.pointer}>
          <Drawing shapes={POINTER} width={32} height={32} color={COLORS.primaryA} />
        </View>
        <View style={[disc(size), styles.rim]}>
          <View style={[{ transform: [{ rotate: `${angle}deg` }] }, ride as ViewStyle]}>
            <WheelFace gifts={gifts} size={size} />
          </View>
        </View>
      </View>
      <Button
        testID="btn-spin-wheel"
        title={translate('wheel_spin')}
        loading={isDrawing}
        disabled={isTurning}
        onPress={onStart}
        style={styles.button}
      />
      {hasTurn && !isTurning && <VText color="text600">{translate('wheel_has_turn')}</VText>}
    </View>
  );
}

const SLOWING = 'cubic-bezier(0.12, 0.7, 0.15, 1)';
const POINTER: Parameters<typeof Drawing>[0]['shapes'] = [
  ['polygon', { points: '4,2 20,2 12,22', fill: COLORS.primaryA }],
];

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, padding: 16, borderRadius: 8, backgroundColor: COLORS.white },
  pointer: { alignItems: 'center', marginBottom: -16, zIndex: 1 },
  // The corners of what turns would reach beyond a narrow screen.
  rim: { overflow: 'hidden' },
  button: { minWidth: 200 },
});
