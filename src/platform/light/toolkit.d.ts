declare module 'react-native-web/dist/exports/StyleSheet' {
  const StyleSheet: {
    (styles: unknown[], options: object): [className?: string, inline?: object];
    create<Styles>(styles: Styles): Styles;
  };
  export default StyleSheet;
}
declare module 'react-native-web/dist/modules/AccessibilityUtil/propsToAriaRole' {
  export default function roleOf(props: object): string;
}
