/** What can still be read on the darkest page. */
const DARKEST = 0.6;

let shade: HTMLElement | undefined;

/** A page can't dim its screen, so it draws a shade over itself. */
export async function setScreenBrightness(level: number) {
  const brightness = Math.min(1, Math.max(0, level));
  if (!shade?.isConnected) {
    shade = document.createElement('div');
    shade.style.cssText =
      'position:fixed;inset:0;z-index:9999;pointer-events:none;background:#000;transition:opacity 1s';
    document.body.append(shade);
  }
  // The eye takes half the light for nearly all of it.
  shade.style.opacity = String(DARKEST * (1 - brightness) ** 2);
}
