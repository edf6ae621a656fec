const iconProps = (size: number) => ({ size, color: 'secondary' as const });

/** Icons beside texts, to be passed whole as `iconProps`. */
export const DEFAULT_ICON_PROPS_14 = iconProps(14);
export const DEFAULT_ICON_PROPS_18 = iconProps(18);
export const DEFAULT_ICON_PROPS_24 = iconProps(24);
export const DEFAULT_ICON_PROPS_32 = iconProps(32);
