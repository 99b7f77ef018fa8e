/*
 * Frames a category's tiles, which the caller passes as children, and decides where its picture
 * goes. In landscape the picture stands outside the scroll view and stays put while the tiles
 * move; otherwise it is the first thing inside and scrolls away with them. Without a picture the
 * tiles take the whole width either way.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { nodePicture } from '#/lobby/services/node-picture';
import { getScreenHeight, listEnd, metrics } from '#/theme/metrics';
import { styles } from './CategoryGrid.styles';
import { CategoryHero } from './CategoryHero';
import { NodeScreen } from './NodeScreen';
import type { useCategory } from './use-category';

interface Props extends Pick<ReturnType<typeof useCategory>, 'node' | 'frame' | 'background'> {
  /**
   * Applied to the picture above the tiles, not to the one beside them.
   */
  heroTexts?: Pick<ComponentProps<typeof CategoryHero>, 'titleText' | 'subtitleText'>;
  isCentred?: boolean;
  bounces?: boolean;
  children: ReactNode;
}

/** A category as tiles under its picture; a tablet held in landscape shows them beside it. */
export function CategoryGrid({ node, frame, background, heroTexts, isCentred, bounces, children }: Props) {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const picture = node && nodePicture(node);
  const isSplit = picture && isLandscape;
  // Counts for the upright layout: on a screen 800 high, 320 on a phone and 280 on a tablet.
  const height = getScreenHeight() * (metrics.isTablet ? 0.35 : 0.4);

  return (
    <NodeScreen {...frame}>
      <View style={styles.halves}>
        {isSplit && <CategoryHero node={node} picture={picture} style={styles.half} />}
        <ScrollView bounces={bounces} style={[isSplit ? styles.half : styles.whole, { backgroundColor: background }]}>
          {picture && !isLandscape && <CategoryHero node={node} picture={picture} style={{ height }} {...heroTexts} />}
          <View style={[styles.tiles, isCentred && styles.centred, listEnd]}>{children}</View>
        </ScrollView>
      </View>
    </NodeScreen>
  );
}
