/** Safari alone still wants its own name for these. Everything else that the toolkit prefixes is for older browsers than ours. */
const SAFARI = ['backdropFilter', 'boxDecorationBreak', 'hyphens', 'textSizeAdjust', 'userSelect'];

export default function prefixStyles(style: Record<string, unknown>) {
  const prefixed: Record<string, unknown> = {};
  for (const name in style) {
    if (SAFARI.includes(name)) prefixed[`Webkit${name[0]?.toUpperCase()}${name.slice(1)}`] = style[name];
    prefixed[name] = style[name];
  }
  return prefixed;
}
