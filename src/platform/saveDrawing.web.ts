/** Saves what is drawn in an element of the page as a PNG picture, as large as it stands there. */
export async function saveDrawing(id: string, fileName: string) {
  const drawing = document.getElementById(id)?.querySelector('svg');
  if (!drawing) throw new Error(`Nothing is drawn in "${id}"`);
  const picture = new Image();
  picture.src = `data:image/svg+xml;base64,${btoa(new XMLSerializer().serializeToString(drawing))}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const paper = canvas.getContext('2d');
  if (!paper) throw new Error('This browser draws no pictures');
  // Without a ground of its own, a dark picture is gone wherever it is shown on a dark one.
  paper.fillStyle = '#FFFFFF';
  paper.fillRect(0, 0, canvas.width, canvas.height);
  paper.drawImage(picture, 0, 0);
  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = fileName;
  link.click();
}
