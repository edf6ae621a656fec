/** What stands in the panel beside an example. */
export type Control =
  | { kind: 'select'; label: string; value: unknown; options: readonly unknown[] }
  | { kind: 'toggle'; label: string; value: boolean }
  | { kind: 'text'; label: string; value: string }
  | { kind: 'number'; label: string; value: number };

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
}

type Log = (name: string, args: unknown[]) => void;

/** Controls that list themselves while a page is drawn. */
export function listControls(values: Record<string, unknown>, log: Log) {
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
  const controls = {
    select,
    sample: (label: string, samples: Record<string, unknown>, initial: string) =>
      samples[select(label, Object.keys(samples), initial) as string],
    toggle,
    text(label: string, initial: string) {
      const value = current(label, initial);
      list({ kind: 'text', label, value });
      return value;
    },
    number(label: string, initial: number) {
      const value = current(label, initial);
      list({ kind: 'number', label, value });
      return value;
    },
    handler: (name: string, label = `has ${name}`) => (toggle(label) ? action(name) : undefined),
    action,
  } as Controls;
  return { controls, listed };
}
