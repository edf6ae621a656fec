/*
 * Centres a heading, a paragraph and a wrapping row of links in a narrow block. The callers pass
 * words that are already translated, and RootLink receives each route action unchanged.
 */
import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

interface Props {
  title: string;
  text: string;
  /**
   * The title is both the text of the link and its React key, so two links in one list must not
   * share a title.
   */
  links: { to: RouteAction; title: string }[];
}

/** A short answer to a question that many have, and the pages with the long one. */
export function TextWithLinks({ title, text, links }: Props) {
  const isWide = useLgScreen();
  return (
    <View style={styles.block}>
      <VText heading={2} type={isWide ? 'h2' : 'h5'} color="white" align="center">
        {title}
      </VText>
      <VText type={isWide ? 'l1' : 'l2'} color="lightPurple800" align="center">
        {text}
      </VText>
      <View style={styles.links}>
        {links.map(link => (
          <RootLink key={link.title} to={link.to} variant="white" isTarget>
            <PlainText underline color="white" size={16}>
              {link.title}
            </PlainText>
          </RootLink>
        ))}
      </View>
    </View>
  );
}

/**
 * The block stops growing at 640 and stays in the middle of a wider page. Links that don't fit on
 * one line move to the next, with the same gap of 24 both ways.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'center', maxWidth: 640, gap: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24, rowGap: 24 },
});
