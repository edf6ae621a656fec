/*
 * Draws one catalogue page and keeps the values set by hand and a log of handler calls. Each
 * render builds fresh controls from those values, runs the example with them, and then shows the
 * controls that the example asked for. A change in the panel updates the values, which draws the
 * example again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { listControls } from './controls';
import { About, PropDoc, Source, Subtitle, TryItOut } from './docs';
import { Panel } from './Panel';
import { type CataloguePage, partsOf } from './page';

/** One component: what it is for, a live example, and everything that can be changed. */
export function PageView({ page }: { page: CataloguePage }) {
  // Holds only what has been changed, by label; anything else falls back to the control's initial
  // value. Two controls with the same label share one value.
  const [values, setValues] = useState<Record<string, unknown>>({});
  // Newest first, at most 20 lines. Keys count from the end: three lines have the keys 3, 2 and 1,
  // and a fourth gets 4, so older lines keep theirs until the log is full.
  const [log, setLog] = useState<string[]>([]);
  const change = (label: string, value: unknown) => setValues(others => ({ ...others, [label]: value }));
  const { controls, listed } = listControls(
    values,
    (name, args) => setLog(lines => [`${name}(${args.map(describe).join(', ')})`, ...lines].slice(0, 20)),
    change,
  );
  // This call fills the listed controls as a side effect, so it has to come before the panel is
  // drawn.
  const example = page.useExample(controls);
  const parts = partsOf(page);
  const isWide = useLgScreen();
  const docs = parts.map(([element, items]) => <PropDoc key={element} element={element} items={items} />);
  return (
    <View>
      <About title={page.title ?? page.name}>{page.description}</About>
      {parts.map(([element, items]) => (
        <Source key={element} element={element} items={items} />
      ))}
      <View style={isWide && styles.columns}>
        <View style={isWide && styles.example}>
          <TryItOut>{example}</TryItOut>
          {isWide && docs}
        </View>
        <View style={isWide && (listed.length > 0 || log.length > 0) && styles.panel}>
          <Panel controls={listed} onChange={change} />
          {log.length > 0 && (
            <Card>
              <Subtitle>What happened</Subtitle>
              {log.map((line, index) => (
                <VText key={log.length - index} type="l4">
                  {line}
                </VText>
              ))}
            </Card>
          )}
        </View>
        {!isWide && docs}
      </View>
    </View>
  );
}

/**
 * Writes an argument for the log: strings in quotes, arrays in brackets, other objects just as
 * "event". JSON.stringify returns undefined for undefined and for functions, hence the fallback
 * word.
 */
const describe = (value: unknown) => {
  if (typeof value === 'object' && value !== null) return Array.isArray(value) ? `[${value.join(', ')}]` : 'event';
  return JSON.stringify(value) ?? 'undefined';
};

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16, alignItems: 'flex-start' },
  example: { flex: 1 },
  panel: { width: 300 },
});
