/**
 * What a text field reports. Form libraries read the field's name and value from `target`; on phones the toolkit's own
 * events know neither.
 */
export interface FieldEvent {
  nativeEvent: { text: string };
  target: { name?: string; id?: string; value: string };
}

export const fieldEvent = (name: string | undefined, text: string): FieldEvent => ({
  nativeEvent: { text },
  target: { name, id: name, value: text },
});
