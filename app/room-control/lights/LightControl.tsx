/*
 * Builds the lighting drawer from the store: the scenes come from the hotel's menu or the room's
 * groups, the zones from the groups, and the tab titles from the presets in the current language.
 * When there are both scenes and zones, tabs switch between them; otherwise one list is shown
 * without tabs. The chosen tab is local state, which each opening of the drawer sets anew.
 */
import { useEffect, useState } from 'react';
import { useAppSelector } from '#/core/state/store';
import { getCurrentLanguage, translate } from '#/i18n/translate';
import { type DrawerProps, sheetParams } from '#/navigation/screen-props';
import { ControlDrawer } from '#/room-control/ControlDrawer';
import { useControlColors } from '#/room-control/control-colors';
import { DeviceZones } from '#/room-control/DeviceZones';
import { roomGroups } from '#/room-control/zone-list';
import { Tabs } from '#/widgets/Tabs';
import { lightingScenes, lightingZones, tabTitle } from './lighting';
import { SceneList } from './SceneList';

/** Each opening shows the zones first, unless it asks for the scenes. */
function useTab({ nodeTag, timeStampOpen }: ReturnType<typeof sheetParams>) {
  // The numbers are positions in the list of tabs that LightControl builds: 0 for the scenes, 1
  // for the zones. Changing the order there means changing them here too.
  const [index, setIndex] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time tells one opening from the next
  useEffect(() => setIndex(nodeTag === 'scenes_tab' ? 0 : 1), [nodeTag, timeStampOpen]);
  return [index, setIndex] as const;
}

/** The room's lights, zone by zone, and its scenes. */
export function LightControl({ navigation, state }: DrawerProps) {
  const groups = useAppSelector(roomGroups);
  const menu = useAppSelector(({ property }) => property.guestServices?.lobby?.children);
  const presets = useAppSelector(({ property }) => property.presets);
  const { title: color } = useControlColors();
  const [index, setIndex] = useTab(sheetParams(state));

  // Groups and menu may both be undefined, in which case lightingScenes works with empty lists and
  // returns no scenes.
  const scenes = lightingScenes(groups, menu);
  const zones = lightingZones(groups);
  const tabs = [
    {
      key: 'scenes',
      title: tabTitle(presets?.app_home_controller_tab_scenes, getCurrentLanguage(), 'SCENES'),
      content: <SceneList scenes={scenes} />,
    },
    {
      key: 'zones',
      title: tabTitle(presets?.app_home_controller_tab_zones, getCurrentLanguage(), 'ZONES'),
      content: <DeviceZones zones={zones} />,
    },
  ];

  // With one list empty the index from useTab is ignored, so a request for the scenes still ends
  // at the zones if there are no scenes. The zones are also what is drawn when both lists are
  // empty.
  return (
    <ControlDrawer title={translate('LIGHTING')} navigation={navigation}>
      {scenes.length && zones.length ? (
        <Tabs tabs={tabs} index={index} onIndexChange={setIndex} color={color} />
      ) : (
        tabs[scenes.length ? 0 : 1]?.content
      )}
    </ControlDrawer>
  );
}
