/*
 * Rebuilds a rendered tree as Yoga nodes and reads positions from it, so that a test can check
 * where things stand without a device. `layoutOf` has `build` copy the tree from the top down,
 * with `apply` handing each element's styles to its node, then calculates once and reads the nodes
 * noted in `named`. Those nodes belong to Yoga and must be read before they are freed.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { Node, Yoga } from 'yoga-layout/load';

/** What a test has drawn, as `screen.toJSON()` gives it. */
interface Drawn {
  props: { style?: unknown; testID?: string };
  children: (Drawn | string)[] | null;
}

const LINE = 20;

/**
 * Works out where everything stands on a screen of this size, with the phones' own layout, and gives upper edge and height
 * of whatever has a `testID`. Texts are one line high.
 */
export async function layoutOf(drawn: Drawn, width: number, height: number) {
  const { loadYoga } = await import('yoga-layout/load');
  const yoga = await loadYoga();
  const named: [string, Node][] = [];
  const root = yoga.Node.create();
  root.setWidth(width);
  root.setHeight(height);
  const whole = build(yoga, drawn, named);
  // Lets the page fill the height of the screen, as the root gives it no size of its own.
  whole.setFlex(1);
  root.insertChild(whole, 0);
  root.calculateLayout(width, height);
  // Has to come before `freeRecursive`, which releases the nodes that are read here. Where two
  // elements share a `testID`, `Object.fromEntries` keeps the later one.
  const edges = named.map(([name, node]) => [name, { top: topOf(node), height: node.getComputedHeight() }] as const);
  root.freeRecursive();
  return Object.fromEntries(edges);
}

/**
 * Yoga gives a top relative to the parent, so the tops of all ancestors are added: 10 within a
 * parent at 50 gives 60.
 */
const topOf = (node: Node | null): number => (node ? node.getComputedTop() + topOf(node.getParent()) : 0);

function build(yoga: Yoga, { props, children }: Drawn, named: [string, Node][]): Node {
  const node = yoga.Node.create();
  apply(yoga, node, StyleSheet.flatten(props.style as ViewStyle) ?? {});
  if (props.testID) named.push([props.testID, node]);
  for (const child of children ?? []) {
    // Runs after `apply`, so an element that holds text gets a minimum of 20 in place of its own
    // `minHeight`.
    if (typeof child === 'string') node.setMinHeight(LINE);
    else node.insertChild(build(yoga, child, named), node.getChildCount());
  }
  return node;
}

/**
 * Yoga's own numbers for its edges. The empty name completes to plain `padding` or `margin`, which
 * Yoga lets the narrower edges override.
 */
const EDGES = { Left: 0, Top: 1, Right: 2, Bottom: 3, Horizontal: 6, Vertical: 7, '': 8 } as const;
const JUSTIFY = { 'flex-start': 0, center: 1, 'flex-end': 2, 'space-between': 3 } as Record<string, number>;
const ROW = 2;
const ABSOLUTE = 2;

/**
 * A style counts only if it is passed on here; a `justifyContent` that `JUSTIFY` doesn't list is
 * laid out as `flex-start`.
 */
function apply(yoga: Yoga, node: Node, style: ViewStyle) {
  const size = (value: unknown) => value as number | undefined;
  node.setFlexDirection(style.flexDirection === 'row' ? ROW : yoga.FLEX_DIRECTION_COLUMN);
  node.setJustifyContent(JUSTIFY[style.justifyContent ?? ''] ?? 0);
  if (style.position === 'absolute') node.setPositionType(ABSOLUTE);
  node.setFlex(style.flex);
  if (style.flexGrow !== undefined) node.setFlexGrow(style.flexGrow);
  if (style.flexShrink !== undefined) node.setFlexShrink(style.flexShrink);
  node.setHeight(size(style.height));
  node.setMaxHeight(size(style.maxHeight));
  node.setMinHeight(size(style.minHeight));
  for (const [edge, number] of Object.entries(EDGES)) {
    node.setPadding(number, size(style[`padding${edge}` as 'padding']));
    node.setMargin(number, size(style[`margin${edge}` as 'margin']));
  }
}
