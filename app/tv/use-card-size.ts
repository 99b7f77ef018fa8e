import { useAppSelector } from '#/core/state/store';
import { getScreenWidth } from '#/theme/metrics';

/** The cards of the remotes are higher than others. */
export function useCardSize() {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const width = isLandscape ? getScreenWidth(true) / 1.8 : getScreenWidth() * 0.9;
  return { width, maxHeight: width * (isLandscape ? 1.5 : 2) };
}
