/**
 * `Animated` brings every kind of list with it, whether somebody animates one or not. Nobody does: a list that moves
 * stands in an `Animated.View`.
 */
export default function AnimatedList(): never {
  throw new Error('Browsers have no animated lists. Put the list into an Animated.View.');
}
