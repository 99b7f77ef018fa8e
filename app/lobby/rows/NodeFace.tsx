import type { GuestServiceNode } from '#/core/service-tree';
import { nodeIcon } from '#/lobby/services/node-picture';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './NodeFace.styles';

interface Props {
  node: Partial<GuestServiceNode>;
  /** Of a drawn icon; a photograph fills its place. */
  drawnSize: number;
  glyphSize: number;
  color?: string;
}

/** What stands for a node among others: a photograph, a drawn icon in the lobby's colour, or a glyph. */
export function NodeFace({ node, drawnSize, glyphSize, color }: Props) {
  if (node.icon_type !== 'Graphic') return <Icon name={node.font_icon} size={glyphSize} color={color} />;
  const icon = nodeIcon(node);
  return (
    icon && (
      <ImagesComponent
        source={icon.source}
        color={icon.isDrawn ? color : undefined}
        style={icon.isDrawn ? { width: drawnSize, height: drawnSize } : styles.photograph}
      />
    )
  );
}
