declare module 'lucide/dist/esm/icons/*' {
  const shapes: import('@/platform/drawingRecord').Shape[];
  export default shapes;
}
