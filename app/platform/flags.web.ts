const SIZE = 16;

/** Some desktops draw two plain letters or boxes in a flag's place: only a flag has colours. */
export function canDrawFlags() {
  const context = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE }).getContext('2d');
  if (!context) return false;
  context.font = `${SIZE}px sans-serif`;
  context.fillText('🇹🇭', 0, SIZE - 2);
  const { data } = context.getImageData(0, 0, SIZE, SIZE);
  return data.some((value, index) => index % 4 === 0 && value !== data[index + 2]);
}
