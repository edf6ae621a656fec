import { View } from 'react-native';
import { VText, type VTextProps } from '@/ui/kit/VText';

const LONGEST_LINE = 21;
const END = 4;

/** Lines of the same length, so that a missing character would show. */
function evenLines(address: string) {
  const count = Math.ceil(address.length / LONGEST_LINE);
  const length = Math.ceil(address.length / count);
  return Array.from({ length: count }, (_, at) => address.slice(at * length, (at + 1) * length));
}

interface Props extends Pick<VTextProps, 'type' | 'color' | 'testID'> {
  address: string;
}

/** An address to be compared by eye: all of it, with the ends that people look at in bold. */
export function WholeAddress({ address, testID, ...look }: Props) {
  const lines = evenLines(address);
  return (
    // To a screen reader it is one thing, whatever lines and weights it has.
    <View testID={testID} role="img" accessible aria-label={address}>
      {lines.map((line, at) => {
        const start = at === 0 ? END : 0;
        const end = at === lines.length - 1 ? Math.max(line.length - END, start) : line.length;
        return (
          <VText key={at} {...look}>
            <VText bold>{line.slice(0, start)}</VText>
            {line.slice(start, end)}
            <VText bold>{line.slice(end)}</VText>
          </VText>
        );
      })}
    </View>
  );
}
