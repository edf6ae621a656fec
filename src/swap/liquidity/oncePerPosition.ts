/** Answers a command for each position, but never a second one while the first is under way for the same position. */
export function oncePerPosition(run: (ref: string) => Generator) {
  const underWay = new Set<string>();
  return function* ({ payload: ref }: { payload: string }) {
    if (underWay.has(ref)) return;
    underWay.add(ref);
    try {
      yield* run(ref);
    } finally {
      underWay.delete(ref);
    }
  };
}
