/**
 * Gives types to inner modules of react-native-web that the light pieces and their tests import by
 * path. Nothing here runs, and the compiler believes it without looking at the package, so a
 * changed signature there has to be carried over by hand. Imports stay inside the blocks: one at
 * the top level would turn the file into a module, and its blocks into additions to existing
 * types.
 */
declare module 'react-native-web/dist/exports/StyleSheet' {
  const StyleSheet: {
    /**
     * Either half may be absent, so callers test both before they use them.
     */
    (styles: unknown[], options: object): [className?: string, inline?: object];
    /**
     * Returns the type it was given, which keeps the names of the styles known to the compiler.
     */
    create<Styles>(styles: Styles): Styles;
  };
  export default StyleSheet;
}
declare module 'react-native-web/dist/modules/AccessibilityUtil/propsToAriaRole' {
  export default function roleOf(props: object): string;
}
declare module 'react-native-web/dist/modules/AccessibilityUtil/propsToAccessibilityComponent' {
  // Undefined leaves the choice of the element to the caller.
  export default function elementOf(props: object): string | undefined;
}
declare module 'react-native-web/dist/modules/forwardedProps' {
  const lists: Record<string, Record<string, true>>;
  // The module's export is the record itself, not an object with a default in it.
  export = lists;
}
declare module 'react-native-web/dist/exports/UIManager' {
  // Declares just three measuring functions; what follows the element is left unchecked.
  const UIManager: Record<
    'measure' | 'measureInWindow' | 'measureLayout',
    (element: Element, ...more: unknown[]) => void
  >;
  export default UIManager;
}
declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react';

  // True for whatever stands inside a text, as the light Text sets it.
  const InText: Context<boolean>;
  export default InText;
}
declare module 'react-native-web/dist/modules/useElementLayout' {
  export default function useElementLayout(place: object, onLayout: unknown): void;
}
declare module 'react-native-web/dist/modules/useResponderEvents' {
  export default function useResponderEvents(place: object, handlers: object): void;
}
declare module 'react-native-web/dist/modules/useMergeRefs' {
  import type { Ref, RefCallback } from 'react';
  // Accepts undefined among the refs, so an optional one can be handed over as it is.
  export default function useMergeRefs<Held>(...refs: (Ref<Held> | undefined)[]): RefCallback<Held>;
}
/**
 * Borrows React Native's types, which do not know web props such as `href`.
 */
declare module 'react-native-web/dist/exports/View' {
  export { View as default } from 'react-native';
}
declare module 'react-native-web/dist/exports/Text' {
  export { Text as default } from 'react-native';
}
declare module 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle' {
  // `inline` in the style rules passes true; rules for classes leave it out.
  export default function domStyle(style: object, isInline?: boolean): Record<string, unknown>;
}
declare module 'react-native-web/dist/exports/StyleSheet/compiler/hyphenateStyleName' {
  export default function hyphenate(name: string): string;
}
declare module 'react-native-web/dist/exports/StyleSheet/compiler/normalizeValueWithProperty' {
  // Not always a string, so `stringifyValueWithProperty` turns the rest into JSON.
  export default function writtenValue(value: unknown, name: string): unknown;
}
declare module 'react-native-web/dist/exports/StyleSheet/compiler' {
  type Style = Record<string, unknown>;
  // The same shape as the light `atomic` and `classic` return, so a test can treat both alike.
  type Compiled = [compiled: Style, rules: [rules: string[], group: number][]];
  export function atomic(style: Style): Compiled;
  export function classic(style: Style, name: string): Compiled;
  export function inline(style: Style): Style;
}
