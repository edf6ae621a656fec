/** Style classes belong to the website. */
export const classStyle = (_className: string | undefined): object | undefined => undefined;
