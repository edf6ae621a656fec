export const scrollIntoView = (element: unknown) => (element as HTMLElement | null)?.scrollIntoView({ block: 'start' });
