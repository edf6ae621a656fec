/** Carries out a command about a record, but never a second one while the first is under way for the same record. */
export function oncePer<Payload>(keyOf: (payload: Payload) => unknown, run: (payload: Payload) => Generator) {
  const underWay = new Set<unknown>();
  return function* ({ payload }: { payload: Payload }) {
    const key = keyOf(payload);
    if (underWay.has(key)) return;
    underWay.add(key);
    try {
      yield* run(payload);
    } finally {
      underWay.delete(key);
    }
  };
}
