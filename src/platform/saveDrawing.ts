/** Only a browser saves a drawing of the page as a picture. */
export const saveDrawing = undefined as ((id: string, fileName: string) => Promise<void>) | undefined;
