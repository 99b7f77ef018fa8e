/** For tests of screens that wait for their place: no view has a size there, but each is told so, as on a screen. */
export function reportLayouts() {
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(private readonly report: (entries: { target: Element }[]) => void) {}
      observe(target: Element) {
        this.report([{ target }]);
      }
      unobserve() {}
      disconnect() {}
    },
  );
}
