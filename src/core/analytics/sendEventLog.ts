let sink: (name: string, properties: Record<string, unknown>) => void = () => {};

export const setEventSink = (next: typeof sink) => {
  sink = next;
};

/** Notes that something happened, for the analytics services. */
export const sendEventLog = (name: string, properties: Record<string, unknown> = {}) => sink(name, properties);
