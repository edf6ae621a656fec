/** An id in the file's first bytes, or at the beginning of one of its parts. */
const textAt = (file: Uint8Array, at: number) => String.fromCharCode(...file.subarray(at, at + 4));

/** Marks of a JPG: what stands alone among them, and what ends the picture. All others say how long they are. */
const isAlone = (mark: number) => mark < 2 || mark === 0xff || (mark >= 0xd0 && mark <= 0xd8);
const END = 0xd9;

function isWholeJpg(file: Uint8Array, view: DataView) {
  for (let at = file.indexOf(0xff, 2); at >= 0 && at + 4 <= file.length; at = file.indexOf(0xff, at)) {
    const mark = view.getUint8(at + 1);
    if (mark === END) return true;
    // One filling byte can follow another.
    at += mark === 0xff ? 1 : isAlone(mark) ? 2 : 2 + view.getUint16(at + 2);
  }
  return file.at(-2) === 0xff && file.at(-1) === END;
}

function isWholePng(file: Uint8Array, view: DataView) {
  for (let at = 8; at + 12 <= file.length; at += 12 + view.getUint32(at))
    if (textAt(file, at + 4) === 'IEND') return true;
  return false;
}

/**
 * Whether the end of a picture is missing, as after a download that broke off: programs still open it, with grey where
 * the rest should be. Phones write films and notes behind the picture, so the last bytes alone tell nothing.
 */
export function isCutOff(file: Uint8Array, type: string) {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  if (type === 'image/jpeg') return !isWholeJpg(file, view);
  if (type === 'image/png') return !isWholePng(file, view);
  return type === 'image/webp' && view.getUint32(4, true) + 8 > file.length;
}
