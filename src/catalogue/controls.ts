import type { PropItems } from './page';

/** What stands in the panel beside an example. */
export type Control =
  | { kind: 'select'; label: string; value: unknown; options: readonly unknown[] }
  | { kind: 'toggle'; label: string; value: boolean }
  | { kind: 'text' | 'number'; label: string; value: string };

export interface Controls {
  /** The chosen option; nothing until one is chosen when none is there from the start. */
  select<Option>(label: string, options: readonly Option[], initial: Option): Option;
  select<Option>(label: string, options: readonly Option[]): Option | undefined;
  /** The sample behind the chosen name. */
  sample<Sample>(label: string, samples: Record<string, Sample>, initial: string): Sample;
  toggle(label: string, initial?: boolean): boolean;
  text(label: string, initial: string): string;
  number(label: string, initial: number): number;
  /** Logs its calls while the switch "has …" is on; else there is no handler. */
  handler(name: string, label?: string): ((...args: unknown[]) => void) | undefined;
  action(name: string): (...args: unknown[]) => void;
  /** The control that fits each prop, from the value that it starts with. */
  fitting(items: PropItems, start: Record<string, unknown>): Record<string, unknown>;
}

type Log = (name: string, args: unknown[]) => void;
type Change = (label: string, value: unknown) => void;

/** Controls that list themselves while a page is drawn. */
export function listControls(values: Record<string, unknown>, log: Log, change: Change) {
  const listed: Control[] = [];
  /** A page may ask for the same control several times. */
  const list = (control: Control) => {
    if (!listed.some(({ label }) => label === control.label)) listed.push(control);
  };
  const current = <Value>(label: string, initial: Value) => (label in values ? (values[label] as Value) : initial);
  const action =
    (name: string) =>
    (...args: unknown[]) =>
      log(name, args);
  const toggle = (label: string, initial = false) => {
    const value = current(label, initial);
    list({ kind: 'toggle', label, value });
    return value;
  };
  const select = (label: string, options: readonly unknown[], initial?: unknown) => {
    const value = current(label, initial);
    list({ kind: 'select', label, value, options });
    return value;
  };
  const typed = (kind: 'text' | 'number', label: string, initial: unknown) => {
    const value = current(label, String(initial));
    list({ kind, label, value });
    return value;
  };
  const number = (label: string, initial: number) => Number(typed('number', label, initial)) || 0;
  const handler = (name: string, label = `has ${name}`) => (toggle(label) ? action(name) : undefined);

  const fit = (name: string, entry: PropItems[string], start: unknown) => {
    const [type, options] = typeof entry === 'string' ? [entry] : entry;
    if (Array.isArray(options)) return select(name, options, start);
    if (type === 'Boolean') return toggle(name, start === true);
    if (type === 'Function' && start === undefined) return handler(name);
    if (typeof start === 'number') return number(name, start);
    return typeof start === 'string' ? typed('text', name, start) : start;
  };
  /** What opens by a switch covers the switch: closing it sets the switch back. */
  const closing = () => {
    log('onClose', []);
    change('open', false);
  };
  const controls = {
    select,
    sample: (label: string, samples: Record<string, unknown>, initial: string) =>
      samples[select(label, Object.keys(samples), initial) as string],
    toggle,
    text: (label: string, initial: string) => typed('text', label, initial),
    number,
    handler,
    action,
    fitting: (items: PropItems, start: Record<string, unknown>) =>
      Object.fromEntries(
        Object.entries(items).map(([name, entry]) => [
          name,
          name === 'onClose' && 'open' in items ? closing : fit(name, entry, start[name]),
        ]),
      ),
  } as Controls;
  return { controls, listed };
}
