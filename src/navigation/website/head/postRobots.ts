/** These two are copies of other posts. */
const copies = [7557, 7666];

export const postRobots = ({ id }: { id?: unknown }) => (copies.includes(Number(id)) ? 'noindex' : 'index');
