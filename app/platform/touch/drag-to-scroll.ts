/** A finger scrolls a list by itself. As the `ref` of a list this lets a mouse do the same. */
export const dragToScroll = (_list: { getScrollableNode(): unknown } | null): undefined | (() => void) => undefined;
