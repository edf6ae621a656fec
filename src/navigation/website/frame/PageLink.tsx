import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { VText } from '@/ui/kit/VText';
import type { Entry } from './areas';

interface Props extends Entry {
  /** The page that is open. */
  current?: boolean;
  quiet?: boolean;
}

/** One entry of the frame's lists of pages. */
export function PageLink({ text, to, current, quiet }: Props) {
  return (
    <Pressable {...usePageLink(to)} aria-current={current ? 'page' : undefined} style={styles.target}>
      <VText color={current ? 'primaryA' : quiet ? 'text500' : 'text600'} bold={!quiet}>
        {text}
      </VText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs.
  target: { minHeight: 44, justifyContent: 'center' },
});
