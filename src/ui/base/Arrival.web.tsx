/*
 * Picks a prepared keyframe style by direction and place, and adds the duration. With a time of 0
 * neither is set, and the content simply stands in its place.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ArrivalProps } from './arrivalProps';

/** Shows where something on the screen came from. The browser moves it by itself. */
export const Arrival = ({ from, leaves = false, time, style, ...props }: ArrivalProps) => (
  <View
    {...props}
    style={[style, time > 0 && [(leaves ? leaving : coming)[from], { animationDuration: `${time}ms` } as ViewStyle]]}
  />
);

const away = {
  here: { opacity: 0 },
  above: { opacity: 0, transform: 'translateY(-100%)' },
  below: { transform: 'translateY(100%)' },
};

const ways = (move: (place: object) => ViewStyle) =>
  StyleSheet.create({ here: move(away.here), above: move(away.above), below: move(away.below) });

const animationTimingFunction = 'cubic-bezier(0.2, 0.7, 0.3, 1)';
/**
 * Only the first frame is given, so the browser ends at the element's own style.
 */
const coming = ways(from => ({ animationKeyframes: { from }, animationTimingFunction }) as ViewStyle);
/**
 * `forwards` holds the last frame; without it the element would jump back into place once the
 * animation ends, if it is still mounted.
 */
const leaving = ways(
  to => ({ animationKeyframes: { to }, animationTimingFunction, animationFillMode: 'forwards' }) as ViewStyle,
);
