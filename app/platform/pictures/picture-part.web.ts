/** A browser's pictures are addresses that it reads itself. */
export const picturePart = async (address: string) => (await fetch(address)).blob();
