/** Before the first road: the website as its source stands now. PAGES names a folder that holds another build. */
export default async function buildPages() {
  if (process.env.PAGES) return;
  const ground = await import('../scripts/ground.mjs');
  await ground.buildPages();
}
