/*
 * Shows a single request between the screen's header and an invitation to chat. bodyOf sorts the
 * record into a kind, the table below gives the component for that kind, and this component gets
 * the record with the hotel's presets. The colours of the bar and its text come from the same
 * presets, with the app's own as a fallback.
 */
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { openMyRequest } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { hotelColor, setBackgroundColorPreset } from '#/theme/preset-looks';
import { DrawerHeader } from '#/widgets/DrawerHeader';
import { ChatInvitation } from '../ChatInvitation';
import type { RequestRecord } from '../request-records';
import { type Body, bodyOf } from './bodies';
import { styles } from './MyRequestDetail.styles';
import { PreCheckinRequestDetail } from './PreCheckinRequestDetail';
import { type BodyProps, CartOrder, PlainRequest } from './RequestBodies';
import { SpaBookerOrderDetail } from './SpaBookerOrderDetail';
import { WebStoreDetail } from './WebStoreDetail';

/**
 * Typed by Body, so a new kind does not compile until it has a component here.
 */
const bodies: Record<Body, (props: BodyProps) => React.ReactNode> = {
  webStore: WebStoreDetail,
  // The spa body needs a source as well; this one makes it show the staff member and not the
  // property.
  spa: (props) => <SpaBookerOrderDetail {...props} source="myRequestDetail" />,
  preCheckin: PreCheckinRequestDetail,
  request: PlainRequest,
  cart: CartOrder,
};

interface Props extends Pick<DrawerProps, 'navigation'> {
  orderHistoriesPayloadItem?: RequestRecord;
}

/** One request in full. The way back leads to the list of all. */
export function MyRequestDetail({ navigation, orderHistoriesPayloadItem: item = {} }: Props) {
  const presets = useAppSelector(({ property }) => property.presets);
  const background = useAppSelector((state) => setBackgroundColorPreset({ resource_type: 'Property' }, state));
  // The second fallback catches an empty result from hotelColor.
  const bar = hotelColor(presets, 'app_top_nav_bg_color', color.primary) || color.primary;
  const ink = hotelColor(presets, 'app_home_text_top_nav', color.white) || color.white;
  // Picked from a constant table, so the component type stays the same between renders of one kind
  // and its subtree is not mounted anew.
  const Detail = bodies[bodyOf(item)];

  function goBack() {
    navigation.goBack();
    openMyRequest(navigation);
  }
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: bar }]}>
      <DrawerHeader isBack title={translate('MY_REQUEST_DETAIL').toUpperCase()} textColor={ink} onClose={goBack} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: background || color.white }}
        contentContainerStyle={styles.content}
      >
        <Detail item={item} presets={presets} />
        <ChatInvitation />
      </ScrollView>
    </SafeAreaView>
  );
}
