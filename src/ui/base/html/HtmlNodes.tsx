/*
 * Turns a parsed HTML tree into React Native elements by recursion. HtmlNodes has paragraphs split
 * a list of nodes into runs of words and single blocks; a run goes through inline into one
 * PlainText, and a block goes to Block, which picks a view by tag name and usually hands the
 * children back to HtmlNodes. The text size travels down with each round, while headings take
 * theirs from BaseHeading and preformatted text is fixed at 13.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { PlainText } from '../../classic/PlainText';
import { COLORS } from '../../kit/config/colors';
import { ExternalLink } from '../../shared/ExternalLink';
import { BaseHeading, type HeadingLevel } from '../BaseHeading';
import { COLORS_PALETTE } from '../palette';
import { addDomainIfEligible } from '../pictureAddress';
import { isFrameOfKnownSite } from './frames';
import type { HtmlElement, HtmlNode } from './parseHtml';

/**
 * The anchors matter: without them the p in "span" would match. Pictures and frames count as
 * blocks here because they are drawn as views of their own, not within a text.
 */
const BLOCKS =
  /^(address|article|aside|blockquote|center|dd|div|dl|dt|figcaption|figure|footer|h[1-6]|header|hr|iframe|img|li|main|nav|ol|p|pre|section|table|tbody|td|tfoot|th|thead|tr|ul|video)$/;

/**
 * An inline element that holds a block at any depth is a block too: a span around a p is drawn as
 * a view, so that the p is not flattened into text.
 */
const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (BLOCKS.test(node.name) || node.children.some(isBlock));

/**
 * Props for a nested PlainText. An inline element without an entry, such as span, passes its
 * children on unmarked.
 */
const MARKS: Record<string, object> = {
  b: { bold: true },
  strong: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underline: true },
  ins: { underline: true },
  s: { style: { textDecorationLine: 'line-through' } },
  del: { style: { textDecorationLine: 'line-through' } },
  small: { size: 13 },
};

/** Draws HTML with the app's own elements: words as texts, everything else as views. */
export function HtmlNodes({ nodes, size = 16 }: { nodes: HtmlNode[]; size?: number }) {
  return keyed(
    paragraphs(nodes).map(part =>
      Array.isArray(part) ? (
        <PlainText size={size} style={styles.text}>
          {inline(part)}
        </PlainText>
      ) : (
        <Block element={part} size={size} />
      ),
    ),
  );
}

/** Neighbouring words belong to one text, which ends where a block begins. */
function paragraphs(nodes: HtmlNode[]) {
  // An array stands for a run of words and a bare element for a block; HtmlNodes tells them apart
  // by that. Words, a b, a p and more words give [[words, b], p, [words]].
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = parts.at(-1);
    // Blank text never opens a run, so line breaks between blocks leave no empty paragraph. Within
    // an open run it is kept, or the words of two neighbouring marks would stick together.
    if (isBlock(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else if (typeof node !== 'string' || node.trim()) parts.push([node]);
  }
  return parts;
}

const inline = (nodes: HtmlNode[]): ReactNode =>
  keyed(
    nodes.map(node => {
      // Collapses white space as a browser does but spares the no-break space: "a \n b" becomes "a
      // b".
      if (typeof node === 'string') return node.replace(/[^\S\u00a0]+/g, ' ');
      if (node.name === 'br') return '\n';
      if (node.name === 'a') {
        const { href, rel } = node.attributes;
        return <ExternalLink {...{ href, rel }}>{inline(node.children)}</ExternalLink>;
      }
      if (node.name === 'code') return <PlainText style={styles.code}>{inline(node.children)}</PlainText>;
      const mark = MARKS[node.name];
      return mark ? <PlainText {...mark}>{inline(node.children)}</PlainText> : inline(node.children);
    }),
  );

/**
 * BaseHeading gets at most 4: h2 keeps level 2 with look 3, while h5 gets 4 for both.
 */
const atMost4 = (level: number) => Math.min(level, 4) as HeadingLevel;

function Block({ element, size }: { element: HtmlElement; size: number }) {
  const { name, attributes, children } = element;
  const content = <HtmlNodes nodes={children} size={size} />;
  // For any other tag the match is null and Number(undefined) gives NaN, which is falsy, so the
  // switch below decides.
  const level = Number(/^h([1-6])$/.exec(name)?.[1]);
  if (level)
    return (
      // The page has its own heading above: these are its sections.
      <BaseHeading level={atMost4(level)} look={atMost4(level + 1)} style={styles.text}>
        {inline(children)}
      </BaseHeading>
    );
  switch (name) {
    case 'ul':
    case 'ol':
      return <List items={children} isNumbered={name === 'ol'} size={size} />;
    case 'blockquote':
      return <View style={styles.quote}>{content}</View>;
    // Takes the raw text through textOf, since inline would collapse the line breaks and indents
    // that matter here. Marks inside are lost.
    case 'pre':
      return (
        <View style={styles.block}>
          <PlainText size={13} style={styles.monospace}>
            {textOf(element)}
          </PlainText>
        </View>
      );
    case 'hr':
      return <View role="separator" style={styles.rule} />;
    case 'img':
      return <Picture {...attributes} />;
    case 'iframe':
    case 'video':
      return <Frame {...attributes} />;
    case 'tr':
      return <View style={styles.row}>{content}</View>;
    case 'td':
    case 'th':
      return <View style={styles.cell}>{content}</View>;
    default:
      return <View>{content}</View>;
  }
}

/**
 * Text between the items is dropped before they are counted, so a line break ahead of the first li
 * does not shift the numbers: the first is still "1.".
 */
const List = ({ items, isNumbered, size }: { items: HtmlNode[]; isNumbered: boolean; size: number }) => (
  <View role="list" style={styles.list}>
    {keyed(
      items
        .filter(item => typeof item !== 'string')
        .map((item, index) => (
          <View role="listitem" style={styles.item}>
            <PlainText size={size} color="base-light" style={styles.marker}>
              {isNumbered ? `${index + 1}.` : '•'}
            </PlainText>
            <View style={styles.itemText}>
              <HtmlNodes nodes={item.children} size={size} />
            </View>
          </View>
        )),
    )}
  </View>
);

const Picture = ({ src, alt }: { src?: string; alt?: string }) =>
  src ? (
    <Image aria-label={alt} source={{ uri: addDomainIfEligible(src) }} resizeMode="contain" style={styles.picture} />
  ) : null;

/**
 * Off the known sites the height attribute counts if it is a plain number: "400" gives 400, while
 * "100%", "0" or none gives 150.
 */
const Frame = ({ src, height, title }: { src?: string; height?: string; title?: string }) => (
  <View style={{ height: isFrameOfKnownSite(src) ? 350 : Number(height) || 150, marginBottom: 16 }}>
    <WebPage address={src} title={title ?? src ?? ''} purpose="film" />
  </View>
);

const textOf = (node: HtmlNode): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''));

/** The parts never change places, so their place is their name. */
const keyed = (parts: ReactNode[]) => parts.map((part, index) => <Fragment key={index}>{part}</Fragment>);

/**
 * A picture's box follows from its width alone, 320 wide giving 180 high, and "contain" fits a
 * taller picture inside it uncropped. Cells share their row equally, so columns line up only
 * between rows with the same number of cells.
 */
const styles = StyleSheet.create({
  text: { marginBottom: 12 },
  code: {
    paddingVertical: 2,
    paddingHorizontal: 5,
    fontFamily: 'monospace',
    backgroundColor: COLORS_PALETTE['gray-lighter'],
    color: '#e83e8c',
  },
  monospace: { fontFamily: 'monospace' },
  block: { padding: 12, marginBottom: 12, borderRadius: 4, backgroundColor: COLORS.gray100 },
  quote: { paddingLeft: 16, marginBottom: 12, borderLeftWidth: 4, borderLeftColor: COLORS.violet100 },
  rule: { height: 1, marginVertical: 16, backgroundColor: COLORS.gray200 },
  picture: { width: '100%', aspectRatio: 16 / 9, marginBottom: 12 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: COLORS.gray100 },
  cell: { flex: 1, paddingHorizontal: 8, paddingTop: 8 },
  list: { marginBottom: 4 },
  item: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: 16 },
  itemText: { flexShrink: 1, flexGrow: 1 },
});
