/** Every icon by its name. */
export const iconList: Record<string, unknown> = {};
export const iconListNative = iconList;
