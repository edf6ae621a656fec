/** Connects a build made for measuring to the tool on the developer's machine, which sends it values to show. */
export async function connectToPerfSocket(isAndroid: boolean, onUpdate?: (value: string) => void) {
  const { io } = await import('socket.io-client');
  // The Android emulator knows its host by this address.
  const socket = io(`http://${isAndroid ? '10.0.2.2' : '127.0.0.1'}:1337`, {
    transports: ['websocket'],
    reconnectionAttempts: 5,
  });
  socket.on('connect', () => socket.emit('established', 'Detox'));
  socket.on('perf.testing.update', (value: string) => onUpdate?.(value));
  return socket;
}
