/** Makes a press target larger than its drawing, on every side. */
export const Reach = ({ by }: { by: number }) => <div style={{ position: 'absolute', inset: -by }} />;
