/** A page has no icon of its own. */
export const showIconBadge = async (_count: number) => false;
