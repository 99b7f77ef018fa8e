import type { GuestServiceNode } from '#/core/service-tree';

export interface CatalogSection {
  /** Its place in the node's own table: sections without rows are left out. */
  id: string;
  title: string;
  data: GuestServiceNode[];
}

interface Definition {
  section_title?: string;
  node_tags?: (string | null)[];
}

/**
 * Sorts a node's children under the titles that its data lists, each by its tags. A catalogue is there to be read: it
 * shows every child, whoever asks and whenever.
 */
export function catalogSections(node?: GuestServiceNode): CatalogSection[] {
  const definitions = (node?.data?.sections ?? {}) as Record<string, Definition | null>;
  return Object.entries(definitions)
    .map(([id, definition]) => ({
      id,
      title: definition?.section_title ?? '',
      data: (definition?.node_tags ?? []).flatMap((tag) =>
        tag ? (node?.children ?? []).filter((child) => child.tag === tag) : [],
      ),
    }))
    .filter(({ data }) => data.length > 0);
}
