/** The package draws a wheel without any look. As a text it comes with the first wheel, not with the page. */
export const WHEEL_LOOK = `
[data-rwp-wrapper] { display: flex; overflow: hidden; perspective: 2000px; user-select: none; }
[data-rwp-wrapper] ul { margin: 0; padding: 0; list-style: none; }
[data-rwp] {
  position: relative; flex: 1; overflow: hidden; cursor: default; outline: none;
  mask-image: linear-gradient(transparent, black 20%, black 80%, transparent);
}
[data-rwp-options] {
  position: absolute; top: 50%; left: 0; width: 100%; height: 0;
  will-change: transform; backface-visibility: hidden; transform-style: preserve-3d;
}
[data-rwp-option] { position: absolute; width: 100%; }
[data-rwp-option], [data-rwp-highlight-item] {
  overflow: hidden; box-sizing: border-box; padding: 0 4px; text-align: center; text-overflow: ellipsis; white-space: nowrap;
}
/* The chosen label covers the one that turns beneath it. */
[data-rwp-highlight-wrapper] {
  position: absolute; top: 50%; width: 100%; overflow: hidden; transform: translateY(-50%); background: #f0f0f0;
}
[data-rwp-highlight-list] { position: absolute; width: 100%; }
[data-rwp]:focus-visible [data-rwp-highlight-wrapper] { box-shadow: inset 0 0 0 2px currentcolor; }
`;
